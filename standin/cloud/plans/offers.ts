import type { CloudCalls } from '../family';
import { goodItems, month, snapshotItems } from './goods';
import { rightsOf } from './rights';

interface Question {
  goodsType?: string;
  chargeType?: string;
}

const levels = ['Entry', 'Basic', 'Plus'];

const keptFor = (imgSaveDays: number) => [{ rightsType: 'glintraCloudImg', imgSaveDays }];
// What belongs to a level names it in any case.
const daysKept = { basic: keptFor(7), PLUS: keptFor(30) };

const isAboutSnapshots = ({ goodsType, chargeType }: Question) =>
  (goodsType ?? chargeType) === 'glintraStrategy';

/** What a level costs at least, as a subscription for a month and for a year. */
const offersOf = (name: string) =>
  [month, 12 * month].flatMap((length) => {
    const [good] = goodItems.filter(
      ({ level, serviceTime, isRenew }) => level === name && serviceTime === length && isRenew,
    );
    return good ? { ...good, symbol: good.curSymbol } : [];
  });

/** What is for sale, in the form that each of the two products knows. */
export const offers: CloudCalls = {
  'goods.info.GetCountryRights': (question: Question) =>
    isAboutSnapshots(question)
      ? {
          rightsList: ['Basic', 'Plus'].map((level, weight) => ({
            level: level.toLowerCase(),
            weight,
            attrList: rightsOf(level, 'glintra'),
          })),
          cheapList: snapshotItems.map(({ salePrice, curSymbol, ...spec }) => ({
            salePrice,
            curSymbol,
            specJson: JSON.stringify(spec),
          })),
        }
      : {
          rightsList: levels.map((level, weight) => ({
            level,
            weight,
            attrList: rightsOf(level, 'protect'),
          })),
          cheapList: levels.flatMap((level) => offersOf(level)),
        },
  'goods.info.GetConsumerGoods': ({ isMultiCamera, ...question }: Question & { isMultiCamera?: string }) => {
    if (isAboutSnapshots(question)) {
      // In no order, and what they are stands in a record of its own.
      const goodItems = snapshotItems.toReversed().map(({ level, channelNum, serviceTime, ...good }) => ({
        ...good,
        specJson: JSON.stringify({ level, channelNum, serviceTime }),
      }));
      return { groupItems: [{ goodItems }], countryLevelRights: daysKept };
    }
    return { groupItems: [{ goodItems }], multiView: isMultiCamera === 'true' ? 2 : undefined };
  },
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
