/*
 * Checks which label a camera's service status leads to, and which uploads remain in the list.
 */
import { createStandin } from '../../../standin/testing';
import { purchaseText } from './purchaseText';
import { pending } from './uploads';

test.each([
  ['using', 'Upgrade'],
  ['soonExpired', 'Upgrade'],
  ['expired', 'Subscribe'],
  ['notExist', 'Subscribe'],
] as const)('a camera whose service is "%s" leads on by "%s"', (status, text) => {
  createStandin().load('glintra');
  expect(purchaseText(status)).toBe(text);
});

// Only the first entry is both local and at status 3; the second fails on its status, the third on
// its type, so both remain.
test('only a file of the phone that has arrived is gone from its uploads', () => {
  const uploads = [
    { fileType: 'local', status: 3 },
    { fileType: 'local', status: 2 },
    { fileType: 'cloud', status: 3 },
  ];
  expect(pending(uploads)).toEqual(uploads.slice(1));
});
