import { planLevelOf, planLevels } from '../../../service/planLevels';
import { type KeptPlans, offersLevel } from '../keptPlans';

/** The levels that a user can choose between, the smallest first. */
export function levelsOnSale({ rights, goods }: Pick<KeptPlans, 'rights'> & Partial<KeptPlans>) {
  return rights
    .filter(({ level }) => !isGift(level) && (!goods || offersLevel({ rights, goods }, level)))
    .sort((one, other) => planLevelOf(other.level).order - planLevelOf(one.level).order);
}

/** Starter comes with a camera. */
export const isGift = (level: string) => planLevelOf(level) === planLevels.starter;

export const isSameLevel = (one = '', other = '') => one.toLowerCase() === other.toLowerCase();
