const year = 372 * 24 * 60 * 60;
export const month = 31 * 24 * 60 * 60;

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
