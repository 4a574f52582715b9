import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Errand, Sight } from './walk';

const run = resolve(import.meta.dirname, '../run.mjs');

interface Done<Own> {
  errand: Own;
  sights: Sight[];
}

/** Goes along many roads side by side, and tells what was seen on each as soon as its end is reached. */
export async function* walkOnPhones<Own extends Errand>(errands: Own[]): AsyncGenerator<Done<Own>> {
  const left = [...errands];
  const done: Done<Own>[] = [];
  let wake = () => {};
  const workers = Array.from({ length: Math.min(availableParallelism(), errands.length) }, () => {
    const worker = new Worker(run, { argv: ['phone/walk'] });
    let errand: Own | undefined;
    const next = () => {
      errand = left.shift();
      if (errand) worker.postMessage(errand);
    };
    worker.on('message', (sights: Sight[]) => {
      done.push({ errand: errand!, sights });
      next();
      wake();
    });
    worker.on('error', (reason) => {
      throw reason;
    });
    next();
    return worker;
  });
  for (let count = 0; count < errands.length; count++) {
    if (!done.length)
      await new Promise<void>((resolve) => {
        wake = resolve;
      });
    yield done.shift()!;
  }
  await Promise.all(workers.map((worker) => worker.terminate()));
}
