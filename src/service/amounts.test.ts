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
  [17.5, '$', '30', '17.50'],
  [17.5, '€', '29,90', '17,50'],
  [1200, '$', '1,299.50', '1,200.00'],
  [799_000.4, '₫', '1.299.000', '799.000'],
  [799_000.4, '₫', 1_299_000, '799000'],
])('%j %s is written like %j', (amount, symbol, like, written) => {
  expect(writeAmount(amount, { symbol, like })).toBe(written);
});
