/*
 * Answers the calls about plans for sale from one small table of prices. Each level is sold for a
 * month and for a year, and the offers and the cheapest price are read from the same table.
 */
import type { CloudCalls } from './cloud';

/**
 * Twelve months of 31 days, so that a year is a whole number of months.
 */
const year = 372 * 24 * 60 * 60;
const month = 31 * 24 * 60 * 60;

/**
 * The order counts: it gives each level its number of cameras and its goodsId, so Basic covers two
 * and is sold as "2m" and "2y".
 */
const prices = { Entry: 1.99, Basic: 3.99, Plus: 7.99 };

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

const right = (rightsType: string, rightsName: string) => ({ rightsType, rightsName, descr: '' });

export const planCalls: CloudCalls = {
  'goods.info.GetCountryRights': () => ({
    rightsList: Object.keys(prices).map((level) => ({
      level,
      attrList: [right('cloudStorage', 'Cloud recordings'), right('aiDetection', 'AI detection')],
    })),
    cheapList: [{ symbol: '$', salePrice: prices.Entry, serviceTime: month, channelNum: 1, level: 'Entry' }],
  }),
  'goods.info.GetConsumerGoods': () => ({ groupItems: [{ goodItems }], countryLevelRights: {} }),
  'goods.info.GetCheapGoods': () => ({ cheapList: [{ symbol: '$', salePrice: prices.Entry }] }),
  'charge.info.GetVasFAQList': () => ({
    items: [
      { question: 'Where are my snapshots kept?', answer: 'In the cloud, for as long as your plan says.' },
    ],
  }),
};
