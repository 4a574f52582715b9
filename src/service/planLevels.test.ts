import { planLevelOf, planLevels } from './planLevels';

test.each([
  ['Plus', planLevels.plus],
  ['ENTRY', planLevels.entry],
  ['starter', planLevels.starter],
  ['platinum', { name: 'Platinum', look: planLevels.basic.look }],
  ['constructor', { name: 'Constructor', look: planLevels.basic.look }],
  ['', { name: '', look: planLevels.basic.look }],
  [undefined, { name: '', look: planLevels.basic.look }],
])('the level "%s" has its name and look', (level, expected) => {
  expect(planLevelOf(level)).toMatchObject(expected);
});
