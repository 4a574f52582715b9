/*
 * Checks how raw goods become offers, and how a wish is matched to them. Most cases share one
 * unsorted list of goods, whose ids say what each plan is, so that an expected result can be read
 * as a list of names. The last two build their own goods to test prices.
 */
import type { PlanGood } from '../records';
import { alternatives, type Choice, closest, forSale, type Wish } from './forSale';

const month = 31 * 86_400;
/**
 * Twelve months of 31 days, and not a calendar year.
 */
const year = 372 * 86_400;

/**
 * A monthly subscription for one camera unless told otherwise. The number of cameras is text here
 * and a number in some goods below, so both forms are put through the conversion.
 */
const good = (goodsId: string, special: Partial<PlanGood> = {}): PlanGood => ({
  ...{
    goodsId,
    level: 'Basic',
    channelNum: '1',
    serviceTime: month,
    isRenew: 1,
    salePrice: 9.99,
    curSymbol: '$',
  },
  ...special,
});

/**
 * Two groups, both out of order: the result has to be flattened and sorted across them, not within
 * each.
 */
const goods = {
  groupItems: [
    {
      goodItems: [
        good('year 4 once', { serviceTime: year, channelNum: 4, isRenew: 0 }),
        good('year 1 renews', { serviceTime: year }),
        good('year 1 once', { serviceTime: year, isRenew: 0 }),
      ],
    },
    {
      goodItems: [
        good('month 2 renews', { channelNum: '2' }),
        good('month 1 once', { isRenew: 0 }),
        good('month 1 renews'),
        good('month 2 once', { channelNum: 2, isRenew: 0 }),
        good('2 years 1 renews', { serviceTime: 2 * year }),
      ],
    },
  ],
};
const offers = forSale(goods);

test('the shortest stands first, then subscriptions, then the fewest cameras', () => {
  expect(offers.map(({ id }) => id)).toEqual([
    'month 1 renews',
    'month 2 renews',
    'month 1 once',
    'month 2 once',
    'year 1 renews',
    'year 1 once',
    'year 4 once',
    '2 years 1 renews',
  ]);
});

test('a camera with two lenses needs two places', () => {
  // Three offers cover two cameras or more: both monthly ones for two, and the yearly one for
  // four.
  expect(forSale({ ...goods, multiView: '2' }).map(({ cameras }) => cameras)).toEqual([2, 2, 4]);
});

test.each<[Wish, string]>([
  [{}, 'month 1 renews'],
  [{ serviceTime: year, renews: false, cameras: 4 }, 'year 4 once'],
  // A subscription that nobody chose is no substitute for a number of cameras.
  [{ serviceTime: year, renews: false, cameras: 2 }, 'year 1 once'],
  [{ serviceTime: 2 * year, renews: false, cameras: 2 }, '2 years 1 renews'],
])('%j becomes %s', (wish, id) => {
  // In the third case the year leaves three offers and no renewal leaves two. Neither covers two
  // cameras, so the first in sort order wins, which is the one for a single camera.
  expect(closest(offers, wish)?.id).toBe(id);
});

test.each<[Choice, string[]]>([
  ['serviceTime', ['month 2 once', 'year 1 once', '2 years 1 renews']],
  ['renews', ['month 2 renews', 'month 2 once']],
  ['cameras', ['month 1 once', 'month 2 once']],
])('who has chosen a month for two cameras without renewal can change %s', (choice, ids) => {
  const chosen = closest(offers, { serviceTime: month, renews: false, cameras: 2 })!;
  // What comes before the changed value is fixed, what comes after may give way. Another length
  // thus turns two cameras into one for a year, while another number of cameras keeps the month
  // and the missing renewal.
  expect(alternatives(offers, chosen, choice).map(({ id }) => id)).toEqual(ids);
});

test('a cheaper first period is shown as such, and leaves what the cloud has sent alone', () => {
  const item = good('offer', {
    salePrice: 9.99,
    mktPrice: 12.99,
    preferentialPeriod: 1,
    preferentialPrice: '1.99',
  });
  const sent = { groupItems: [{ goodItems: [item, { ...item, isRenew: 0 }] }] };
  // A deep copy, since a shallow one would share the items and hide a change to them.
  const before = structuredClone(sent);

  expect(forSale(sent)).toMatchObject([
    { price: '1.99', usualPrice: 9.99, laterPrice: 9.99 },
    { price: 9.99, usualPrice: 12.99 },
  ]);
  expect(sent).toEqual(before);
});

test('what has no price that can be read is not sold, now or later, and a missing currency is left out', () => {
  // With this, 'soon' is the price of the later periods: the first price can be read, yet the
  // offer is dropped.
  const first = { preferentialPeriod: 1, preferentialPrice: 1 };
  const priced = (salePrice: unknown, special = {}) =>
    good('offer', { salePrice: salePrice as string, curSymbol: undefined, ...special });
  const sent = [priced(undefined), priced('soon'), priced('soon', first), priced(3, { mktPrice: 'soon' })];
  expect(forSale({ groupItems: [{ goodItems: sent }] })).toEqual([
    expect.objectContaining({ price: 3, usualPrice: undefined, symbol: '' }),
  ]);
});
