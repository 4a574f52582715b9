import { amountOf, writeAmount } from './amounts';

test.each([
  [9.99, 9.99],
  ['9.99', 9.99],
  ['1.299', 1.299],
  ['0', 0],
  ...['', ' ', 'free', '$5', '-3', -3, Number.NaN, null, undefined].map((told) => [told, undefined]),
])('%j is read as %j', (told, amount) => {
  expect(amountOf(told)).toBe(amount);
});

test.each([
  [17.5, '$', '30', '17.50'],
  [8, '$', 9.99, '8.00'],
  [1750, '¥', 3000, '1750'],
  [3.691, 'KD', '4.990', '3.691'],
  [799_000.4, '₫', 1_299_000, '799000'],
])('%j %s is written like %j', (amount, symbol, like, written) => {
  expect(writeAmount(amount, { symbol, like })).toBe(written);
});
