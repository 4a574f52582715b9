import { useNeeded } from '../planCache';
import type { Right } from '../records';
import { isSameLevel } from './levelsOnSale';

const none: Right[] = [];

/** What a level brings. */
export const useRightsOf = (level?: string) =>
  useNeeded('rights').answer.find((each) => isSameLevel(each.level, level))?.attrList ?? none;
