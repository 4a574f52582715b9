import type { Goods } from '../plans/records';

/** How long the cloud keeps the snapshots of a level. */
export function daysKept(level: string, { countryLevelRights = {} }: Goods) {
  const rights = countryLevelRights[level] ?? [];
  return Number(rights.find(({ rightsType }) => rightsType === 'glintraCloudImg')?.imgSaveDays ?? 0);
}
