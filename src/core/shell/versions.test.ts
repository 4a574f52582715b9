import { isAtLeast } from './versions';

test.each([
  ['6.12.0', '6.12.0', true],
  ['6.12.0', 'V6.12.0.103113', true],
  ['6.12.0', '6.11.9', false],
  ['6.9.0', '6.10.0', true],
  ['6.12.1', '6.12', true],
])('at least %s is met by %s: %s', (minimum, version, isMet) => {
  expect(isAtLeast(minimum, version)).toBe(isMet);
});
