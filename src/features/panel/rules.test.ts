import { compare, holds, unread } from './rules';
import type { Condition } from './template';

test.each<[unknown, string, unknown, boolean]>([
  [1, '==', 1, true],
  ['1', '===', 1, true],
  [true, '==', 1, true],
  ['false', '==', 0, true],
  [21, '>', '20', true],
  ['abc', '>', 20, false],
  ['abc', '!=', 'abd', true],
  [undefined, '!=', 1, true],
  [5, 'constructor', 5, false],
  // What was not read is not low.
  [unread, '<', 18, false],
  [unread, '!=', 18, false],
  [unread, '==', -9999, true],
])('%p %s %p: %p', (value, operator, expected, result) => {
  expect(compare(value, operator, expected)).toBe(result);
});

const two = (operator: string): Condition => ({
  operator,
  rules: [
    { syntax: 'first', operator: '==', expect: 1 },
    { syntax: 'second', operator: '==', expect: 1 },
  ],
});

test.each<[string, Condition | undefined, string | undefined, boolean]>([
  ['no condition', undefined, 'first', true],
  ['&& after the first key has changed', two('&&'), 'first', true],
  ['&& after the second key has changed', two('&&'), 'second', false],
  ['|| after the second key has changed', two('||'), 'second', true],
  ['&& at a press', two('&&'), undefined, true],
  ['a join that nobody knows', two('^'), undefined, false],
])('%s', (_, condition, changed, result) => {
  expect(holds(condition, () => 1, changed)).toBe(result);
});
