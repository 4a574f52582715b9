import type { CloudCalls } from '../family';
import { goodItems, month, prices, snapshotItems } from './goods';
import { rightsOf } from './rights';

interface Question {
  goodsType?: string;
  chargeType?: string;
}

const isAboutSnapshots = ({ goodsType, chargeType }: Question) =>
  (goodsType ?? chargeType) === 'glintraStrategy';

/** What is for sale, in the form that each of the two products knows. */
export const offers: CloudCalls = {
  'goods.info.GetCountryRights': (question: Question) =>
    isAboutSnapshots(question)
      ? { rightsList: ['Basic', 'Plus'].map((level) => ({ level, attrList: rightsOf(level, 'glintra') })) }
      : {
          rightsList: Object.keys(prices).map((level) => ({ level, attrList: rightsOf(level, 'protect') })),
          cheapList: [
            { symbol: '$', salePrice: prices.Entry, serviceTime: month, channelNum: 1, level: 'Entry' },
          ],
        },
  'goods.info.GetConsumerGoods': (question: Question) => ({
    groupItems: [{ goodItems: isAboutSnapshots(question) ? snapshotItems : goodItems }],
    countryLevelRights: {},
  }),
  // What a day costs at least.
  'goods.info.GetCheapGoods': (question: Question) => ({
    cheapList: [{ symbol: '$', salePrice: isAboutSnapshots(question) ? 0.07 : 0.06 }],
  }),
  'vas.manage.GetResourceConfigByType': () => ({
    resourceList: [
      { url: 'https://files.standin.test/protect.mp4', icon: 'https://pictures.standin.test/preview.png' },
    ],
  }),
};
