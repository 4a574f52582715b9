import { parentPort } from 'node:worker_threads';
import { hurry } from '../../standin/headless/time';
import { type Trip, visit } from '../walkRoad';
import { failuresAt } from './failures';
import { createPhoneWalker } from './walker';

/** What was found at one place, with a web page that shows the phone there if a picture is wanted. */
interface Sight {
  faults: string[];
  page?: string;
}

export interface Journey {
  sights: Sight[];
  /** The modules that were opened on the way. */
  modules: string[];
}

parentPort!.on('message', async (trip: Trip) =>
  parentPort!.postMessage(await (trip.fails ? tryFailures(trip) : hurry(walk(trip)))),
);

async function tryFailures({ road: [place], phone }: Trip): Promise<Journey> {
  return { sights: [{ faults: await failuresAt(place, phone) }], modules: [] };
}

async function walk(trip: Trip): Promise<Journey> {
  const walker = createPhoneWalker(trip);
  const sights: Sight[] = [];
  for await (const faults of visit(walker, trip.road))
    sights.push({ faults, page: trip.pictures[sights.length] && walker.draw() });
  walker.end();
  return { sights, modules: [...walker.modules] };
}
