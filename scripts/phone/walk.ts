import { parentPort } from 'node:worker_threads';
import { hurry } from '../../standin/headless/time';
import type { PhoneSettings } from '../../standin/phone';
import type { Road } from '../../standin/ways';
import { type Finding, visit } from '../walkRoad';
import { drawing } from './drawing';
import { createPhoneWalker } from './walker';

/** What one worker does at a time. */
export interface Errand {
  road: Road;
  phone: Partial<PhoneSettings>;
  params?: Record<string, unknown>;
  /** Whether its places are drawn. */
  draws: boolean;
}

export interface Sight extends Finding {
  /** A page that shows the phone there. */
  page?: string;
}

parentPort!.on('message', async (errand: Errand) => {
  parentPort!.postMessage(await hurry(walk(errand)));
});

async function walk({ road, phone, params, draws }: Errand): Promise<Sight[]> {
  const walker = createPhoneWalker(phone, params);
  const sights: Sight[] = [];
  for await (const { place, faults } of visit(walker, road))
    sights.push({ place, faults, page: draws ? drawing(walker.boxes()) : undefined });
  walker.end();
  return sights;
}
