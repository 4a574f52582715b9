import { amountOf, writeAmount } from './amounts';

test.each([
  [9.99, 9.99],
  ['9.99', 9.99],
  ['29,9', 29.9],
  ['1.299.000', 1_299_000],
  ['299.000', 299_000],
  ['1,299.50', 1299.5],
  ['1 299,50', 1299.5],
  ['1,29,900', 129_900],
  ['0.500', 0.5],
  ['0', 0],
  ...['', 'free', '$5', '-3', -3, Number.NaN, null, undefined].map((told) => [told, undefined]),
])('%j is read as %j', (told, amount) => {
  expect(amountOf(told)).toBe(amount);
});

test.each([
  ['1.299', 1.299],
  ['1,299.500', 1299.5],
  ['12', 12],
])('%j dinars are read as %j', (told, amount) => {
  expect(amountOf(told, 'KD')).toBe(amount);
});

test.each([
  [17.5, '$', '30', '17.50'],
  [17.5, '€', '29,90', '17,50'],
  [1200, '$', '1,299.50', '1,200.00'],
  [799_000.4, '₫', '1.299.000', '799.000'],
  [799_000.4, '₫', 1_299_000, '799000'],
  [1750, '¥', 3000, '1750'],
  [1750, '₩', '3,000', '1,750'],
  [3.691, 'KD', '4.990', '3.691'],
])('%j %s is written like %j', (amount, symbol, like, written) => {
  expect(writeAmount(amount, { symbol, like })).toBe(written);
});
