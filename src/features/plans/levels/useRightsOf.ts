import { useKeptPlans } from '../planCache';
import type { Right } from '../records';
import { isSameLevel } from './levelsOnSale';

const none: Right[] = [];

/** What a level brings, as far as the phone knows it. */
export const useRightsOf = (level?: string) =>
  useKeptPlans(({ rights }) => rights.find((each) => isSameLevel(each.level, level))?.attrList) ?? none;
