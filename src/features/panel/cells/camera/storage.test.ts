import { cardOf } from './storage';

const gigabyte = 2 ** 30;

test.each([
  [{ 14601: 0, 14603: '0' }, 'missing', 0],
  [{ 14601: String(2 * gigabyte), 14602: gigabyte, 14603: '1' }, 'normal', 2],
  [{ 14601: 0, 14602: 0, 14603: 1 }, 'broken', 0],
  // Neither is a card that could be formatted.
  [undefined, undefined, undefined],
  [{ 14603: '1' }, undefined, undefined],
])('a camera that tells %j has a card that is %s', (told, state, room) => {
  expect([cardOf(told)?.state, cardOf(told)?.room]).toEqual([state, room]);
});
