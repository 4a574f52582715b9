import { type LevelPaint, levelPaints } from './levelPaints';
import type { PlainText } from './texts';

interface PlanLevel {
  /** On a plan's badge, the same in every language. */
  name: string;
  /** What a plan of it is called as a whole: one that protects, and one for snapshots. */
  protection: PlainText;
  glintra: string;
  /** Its place among a user's plans. */
  order: number;
  paint: LevelPaint;
}

/** By the names that the cloud has for them, in any case. */
export const planLevels = {
  plus: {
    name: 'Plus',
    protection: 'equity.BigTtile.Plus',
    glintra: 'Glintra Plus',
    order: 1,
    paint: levelPaints.plus,
  },
  basic: {
    name: 'Basic',
    protection: 'equity.BigTtile.Basic',
    glintra: 'Glintra Basic',
    order: 2,
    paint: levelPaints.basic,
  },
  entry: {
    name: 'Lite',
    protection: 'equity.BigTtile.Entry',
    glintra: 'Glintra Lite',
    order: 3,
    paint: levelPaints.entry,
  },
  starter: {
    name: 'Starter',
    protection: 'equity.BigTtile.Starter',
    glintra: 'Glintra Starter',
    order: 4,
    paint: levelPaints.starter,
  },
  normal: {
    name: 'Normal',
    protection: 'page.title.common',
    glintra: 'Glintra',
    order: 4,
    paint: levelPaints.normal,
  },
} satisfies Record<string, PlanLevel>;

/** The level that the cloud names. One that it adds later bears its own name and looks like the basic plan. */
export function planLevelOf(level?: string): PlanLevel {
  const text = level ?? '';
  const key = text.toLowerCase();
  if (Object.hasOwn(planLevels, key)) return planLevels[key as keyof typeof planLevels];
  const name = text.charAt(0).toUpperCase() + text.slice(1);
  return { ...planLevels.normal, name, paint: levelPaints.basic };
}
