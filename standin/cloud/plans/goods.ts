const day = 24 * 60 * 60;
export const month = 31 * day;
const year = 372 * day;

/** What protection costs a month, by level and number of cameras. */
const monthly: Record<string, Record<number, number>> = {
  Entry: { 1: 1.99 },
  Basic: { 1: 2.99, 2: 3.99, 4: 5.99 },
  Plus: { 1: 4.99, 2: 5.99, 4: 7.99 },
};

/** How many monthly prices a plan costs, as a subscription and once. Not everything is sold in both ways. */
const lengths: Record<string, { serviceTime: number; renewing?: number; once?: number }> = {
  month: { serviceTime: month, renewing: 1, once: 1.5 },
  year: { serviceTime: year, renewing: 10, once: 12 },
  '2-years': { serviceTime: 2 * year, renewing: 18 },
  '30-days': { serviceTime: 30 * day, once: 1.25 },
};

/** Neither is everything sold for every number of cameras. */
const notSold = /^entry-1-(2-years|.*once)|^basic-4-.*once|^plus-2-(2-years|year)|^plus.*days/;

/** The protection plans that are for sale. */
export const goodItems = Object.entries(monthly).flatMap(([level, prices]) =>
  Object.entries(prices).flatMap(([channelNum, price]) =>
    Object.entries(lengths).flatMap(([length, { serviceTime, renewing, once }]) => {
      const goodsId = `${level.toLowerCase()}-${channelNum}-${length}`;
      const good = { level, channelNum: Number(channelNum), serviceTime, curSymbol: '$' };
      const cost = (times: number) => (price * times).toFixed(2);
      return [
        ...(renewing
          ? [{ ...good, goodsId, isRenew: 1, salePrice: cost(renewing), ...firstPeriod(goodsId) }]
          : []),
        ...(once ? [{ ...good, goodsId: `${goodsId}-once`, isRenew: 0, salePrice: cost(once) }] : []),
      ].filter((item) => !notSold.test(item.goodsId));
    }),
  ),
);

/** Some subscriptions begin cheaper. */
function firstPeriod(goodsId: string) {
  return goodsId === 'plus-1-month' ? { preferentialPeriod: 1, preferentialPrice: '0.99' } : {};
}

/** Those for snapshots: cameras, price, and what is special. Here, too, not everything is sold. */
export const snapshotItems = [
  snapshots('snapshots-1', 'Basic', 1, 2.49),
  snapshots('snapshots-1-renews', 'Basic', 1, 1.99, { isRenew: 1 }),
  snapshots('snapshots-2-renews', 'Basic', 2, 2.99, { isRenew: 1 }),
  snapshots('snapshots-year', 'Basic', 1, 19.9, { isRenew: 1, serviceTime: year }),
  snapshots('snapshots-plus', 'Plus', 2, 3.99, {
    isRenew: 1,
    preferentialPeriod: 1,
    preferentialPrice: 0.99,
  }),
  snapshots('snapshots-5', 'Plus', 5, 24.9, { isRenew: 1, serviceTime: year }),
];

function snapshots(goodsId: string, level: string, channelNum: number, salePrice: number, special = {}) {
  return {
    goodsId,
    level,
    channelNum,
    salePrice: salePrice.toFixed(2),
    serviceTime: month,
    isRenew: 0,
    curSymbol: '$',
    ...special,
  };
}
