import { encryptText } from './encryptText';

/** Worked out with openssl. */
test.each([
  ['Paßwort 1', 'MiHR8EWUsU3gdasbRZf3IQ=='],
  ['sixteen letters!', '0EfqSSluTLWbXFl43GFoo1M579Z1abjyW+QQ2SSviBE='],
  ['', ''],
])('"%s" becomes "%s"', (text, encrypted) => {
  expect(encryptText(text, 'cam-1')).toBe(encrypted);
});
