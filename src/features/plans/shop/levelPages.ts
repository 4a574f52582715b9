import { isSameLevel, levelsOnSale } from '../levels/levelsOnSale';
import type { LevelRights } from '../records';
import type { ForSale } from './forSale';

/** The levels that have a page in the shop. Until it is known what the country has, these are all that are for sale. */
export function levelPages(offers: readonly ForSale[], rights: LevelRights[]) {
  const sold = [...new Set(offers.map(({ level }) => level))];
  const inCountry = rights.length > 0 ? rights : sold.map((level) => ({ level }));
  return levelsOnSale(inCountry).flatMap(({ level }) => sold.find((name) => isSameLevel(name, level)) ?? []);
}
