import type { ComparisonRules } from '../product';
import type { LevelRights, Right } from '../records';
import { isGift } from './levelsOnSale';

interface ComparedRight {
  right: Right;
  /** It comes on top, for nothing. */
  isExtra: boolean;
  /** How much there is of it in each column, or only whether it is there. */
  cells: (string | boolean)[];
}

/** The levels beside each other, the one that gives most first and having no plan last; one row for each right. */
export function compare(
  levels: readonly LevelRights[],
  { amounts, names = {}, withoutPlan, extras = [] }: ComparisonRules,
): { levels: string[]; rows: ComparedRight[] } {
  const sold = levels
    .filter(({ level }) => !isGift(level))
    .sort((one, other) => weightOf(other) - weightOf(one));
  const brought = [...sold.map(({ attrList = [] }) => attrList), withoutPlan()];

  const rights = new Map<string, Right>();
  for (const right of brought.flat()) if (!rights.has(right.rightsType)) rights.set(right.rightsType, right);

  const rows = [...rights.values()].map((right) => ({
    right: { ...right, rightsName: names[right.rightsType]?.() ?? right.rightsName },
    isExtra: extras.includes(right.rightsType),
    cells: brought.map((list) => {
      const own = list.find(({ rightsType }) => rightsType === right.rightsType);
      return own ? (amounts[own.rightsType]?.(own) ?? true) : false;
    }),
  }));
  return { levels: sold.map(({ level }) => level), rows };
}

const weightOf = ({ weight }: LevelRights) => Number(weight) || 0;
