import { capitalize } from '../../../core/language/names';
import { planLevelOf, planLevels } from '../../../service/planLevels';
import { product } from '../product';
import type { LevelRights } from '../records';

/** The levels that a user can choose between, the smallest first: without offers, all that are ever sold. */
export const levelsOnSale = (rights: readonly LevelRights[], offers?: readonly { level: string }[]) =>
  rights
    .filter(
      ({ level }) => !isGift(level) && (!offers || offers.some((offer) => isSameLevel(offer.level, level))),
    )
    .sort((one, other) => planLevelOf(other.level).order - planLevelOf(one.level).order);

/** Starter comes with a camera. */
export const isGift = (level: string) => planLevelOf(level) === planLevels.starter;

export const isSameLevel = (one = '', other = '') => one.toLowerCase() === other.toLowerCase();

/** What the tabs of levels say. */
export const levelNames = (levels: readonly string[]) =>
  Object.fromEntries(levels.map((level) => [level, product().levelName(level)]));

/** What goods call a level, which others write in any case. */
export const levelOf = (name = '') => capitalize(name.toLowerCase());
