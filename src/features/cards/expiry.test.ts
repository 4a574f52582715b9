/*
 * Checks how an expiry is shaped while it is typed, deleted or pasted, and until when it is valid.
 */
import { isValidExpiry, typedExpiry } from './expiry';

/** What stands in the field after each key. */
const typing = (keys: string) => [...keys].reduce((field, key) => typedExpiry(field + key, field), '');

test.each([
  ['1', '1'],
  ['13', '01/3'],
  ['7', '07/'],
  ['12', '12/'],
  ['00', '0'],
  ['1/', '01/'],
  ['1227', '12/27'],
  ['٠٣٢٧', '03/27'],
])('typing %s gives %s', (keys, expiry) => {
  expect(typing(keys)).toBe(expiry);
});

// The second text is what stood in the field before: "01/" after "01/3" is a deletion, so the
// slash goes too.
test.each([
  ['12/2027', '', '12/27'],
  ['122027', '', '12/27'],
  ['1/27', '04/25', '01/27'],
  ['01/', '01/3', '01'],
  ['04', '04/', '04'],
  ['0/25', '04/25', '0/25'],
])('%s in place of "%s" gives %s', (text, before, expiry) => {
  expect(typedExpiry(text, before)).toBe(expiry);
});

test.each([
  ['03/27', true],
  ['02/27', false],
  ['01/28', true],
  ['12/26', false],
  ['13/28', false],
  ['03/2', false],
])('in March 2027, %s is valid: %s', (expiry, isValid) => {
  // Month 2 is March, here on its last day, when 03/27 must still be valid.
  expect(isValidExpiry(expiry, new Date(2027, 2, 31))).toBe(isValid);
});
