/*
 * Checks that levels are found in any case and that unknown ones get a capitalised name with
 * basic's paint. "constructor" is there because every plain object inherits a property of that
 * name.
 */
import { planLevelOf, planLevels } from './planLevels';

test.each([
  ['Plus', planLevels.plus],
  ['ENTRY', planLevels.entry],
  ['starter', planLevels.starter],
  ['platinum', { name: 'Platinum', paint: planLevels.basic.paint }],
  ['constructor', { name: 'Constructor', paint: planLevels.basic.paint }],
  ['', { name: '', paint: planLevels.basic.paint }],
  [undefined, { name: '', paint: planLevels.basic.paint }],
])('the level "%s" has its name and colours', (level, expected) => {
  expect(planLevelOf(level)).toMatchObject(expected);
});
