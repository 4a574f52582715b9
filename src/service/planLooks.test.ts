/*
 * Checks that a level finds its look in any case, and that others get basic's, the very same
 * object.
 */
import { planLookOf, planLooks } from './planLooks';

test.each([
  ['Plus', planLooks.plus],
  ['ENTRY', planLooks.entry],
  ['starter', planLooks.starter],
  ['Platinum', planLooks.basic],
  ['constructor', planLooks.basic],
  ['', planLooks.basic],
  [undefined, planLooks.basic],
])('%s has its look', (level, look) => {
  expect(planLookOf(level)).toBe(look);
});
