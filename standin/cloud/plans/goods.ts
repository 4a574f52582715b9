const day = 24 * 60 * 60;
const year = 372 * day;
export const month = 31 * day;

export const prices = { Entry: 1.99, Basic: 3.99, Plus: 7.99 };

/** The protection plans that are for sale. */
export const goodItems = Object.entries(prices).flatMap(([level, price], index) =>
  [month, year].map((serviceTime) => ({
    goodsId: `${index + 1}${serviceTime === year ? 'y' : 'm'}`,
    level,
    channelNum: index + 1,
    serviceTime,
    isRenew: 1,
    salePrice: serviceTime === year ? price * 10 : price,
    curSymbol: '$',
  })),
);

/** Those for snapshots. */
export const snapshotItems = [
  { goodsId: 'snapshots-1', level: 'Basic', channelNum: 1, serviceTime: month, isRenew: 0, salePrice: 2.49 },
  { goodsId: 'snapshots-5', level: 'Plus', channelNum: 5, serviceTime: year, isRenew: 1, salePrice: 24.9 },
].map((item) => ({ ...item, curSymbol: '$' }));
