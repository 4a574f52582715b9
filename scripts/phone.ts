import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import { kitTexts } from '../src/texts/kit/languages';
import { newPhone, screenHeight } from '../standin/phoneSettings';
import { renew } from './bundleCache';
import type { Journey } from './phone/walk';
import { platforms } from './sources';
import { startBrowser } from './startBrowser';
import { readOptions, usage } from './walkOptions';
import { pageOf, report, type Tell, type Trip } from './walkRoad';

const { options, place, phone, tripsOn, failuresOn } = readOptions({ failures: { type: 'boolean' } });

/** An engine doesn't let go of all that its runtimes held, so another one takes over from time to time. */
const tripsOfWorker = options.failures ? 8 : 50;

if (options.help)
  console.log(`
npm run phone                      goes to every screen on phones of both systems, and fails on what a user would take for broken
npm run phone -- PLACE [PARAMS]    goes to one, an entry or what standin/ways.ts names, and saves a picture;
                                   PARAMS are launch parameters as JSON
npm run phone -- --failures [PLACE]   lets each call of the cloud fail there in every way, and fails where nobody could go on
${usage}
  --language all     every language, on one phone each
`);
// The phones' own timers may still run.
else process.exit((await report(walk)) ? 0 : 1);

async function walk(tell: Tell) {
  const phones = phonesToTake();
  const isShort = place && !options.failures;
  const systems = new Set(isShort ? [] : phones.map(({ system }) => system));
  for (const system of systems) await renew(system);
  const trips = options.failures ? failuresOn(phones) : tripsOn(phones);
  const drawing = trips[0].pictures.some(Boolean) ? startDrawing() : undefined;
  const walkers = Array.from({ length: Math.min(availableParallelism(), trips.length) }, async () => {
    const go = isShort ? goAndBuild : startWorker();
    for (let trip = trips.shift(); trip; trip = trips.shift()) {
      const { sights } = await go(trip);
      for (const [index, { faults, page }] of sights.entries()) {
        tell(pageOf(trip, trip.road[index]), faults);
        if (page) await (await drawing!)(page, trip, trip.pictures[index]!);
      }
    }
  });
  await Promise.all(walkers);
}

function startWorker() {
  let worker: Worker;
  let trips = 0;
  return async (trip: Trip) => {
    if (trips++ % tripsOfWorker === 0) {
      await worker?.terminate();
      worker = new Worker(resolve(import.meta.dirname, 'run.mjs'), { argv: ['phone/walk'] });
    }
    worker.postMessage(trip);
    const [journey] = await once(worker, 'message');
    return journey as Journey;
  };
}

/** Builds no more than is needed: a press may lead on into another module, which is known only then. */
async function goAndBuild(trip: Trip): Promise<Journey> {
  const { system = newPhone.system } = trip.phone;
  await renew(system, [place!.module]);
  const journey = await startWorker()(trip);
  return (await renew(system, journey.modules)) ? startWorker()(trip) : journey;
}

/** One as the user wants it; without any wish, one of each system. What fails does so on both. */
function phonesToTake() {
  const { system = newPhone.system, language } = phone;
  if (language === 'all') return Object.keys(kitTexts).map((language) => ({ ...phone, system, language }));
  const isAny = !place && !options.failures && Object.keys(phone).length === 0;
  return isAny ? platforms.map((system) => ({ system })) : [{ ...phone, system }];
}

/** Takes pictures of the web pages that show a phone. */
async function startDrawing() {
  const browser = await startBrowser();
  return async (content: string, { phone: { width = newPhone.width } }: Trip, path: string) => {
    const page = await browser.newPage({ viewport: { width: 3 * width, height: 3 * screenHeight } });
    await page.setContent(content);
    mkdirSync(dirname(path), { recursive: true });
    await page.screenshot({ path });
    await page.close();
    if (place) console.log(path);
  };
}
