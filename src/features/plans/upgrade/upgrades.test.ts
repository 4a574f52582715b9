import { upgradesFor } from './upgrades';

const good = { id: 1, level: 'Plus', channelNum: 4, serviceTime: 2_678_400, isRenew: 1, symbol: '$' };

test.each([
  ['30', 0, { price: '30' }],
  ['30', '12.50', { price: '17.50', usualPrice: '30', laterPrice: '30' }],
  [30, 31, { price: '0', usualPrice: 30, laterPrice: 30 }],
])('%s less %s', (salePrice, credit, prices) => {
  const [{ price, usualPrice, laterPrice }] = upgradesFor([{ ...good, salePrice }], credit);
  expect({ price, usualPrice, laterPrice }).toEqual({
    usualPrice: undefined,
    laterPrice: undefined,
    ...prices,
  });
});

test('what has no price that can be read is not sold', () => {
  const prices = ['12.9O', '', undefined, 0].map((salePrice) => ({
    ...good,
    salePrice: salePrice as string,
  }));
  expect(upgradesFor(prices, 3)).toEqual([]);
});
