import { isSameLevel } from '../plans/levels/levelsOnSale';
import type { Goods } from '../plans/records';

/** How long the cloud keeps the snapshots of a level. */
export function daysKept(level: string, { countryLevelRights = {} }: Goods) {
  const [, rights] = Object.entries(countryLevelRights).find(([name]) => isSameLevel(name, level)) ?? [];
  return Number(rights?.find(({ rightsType }) => rightsType === 'glintraCloudImg')?.imgSaveDays ?? 0);
}
