import type { CloudCalls } from '../family';
import { type CameraKey, cameraOf } from './cameras';
import { goodItems, month, snapshotItems } from './goods';
import { rightsOf } from './rights';

interface Question {
  goodsType?: string;
  chargeType?: string;
}

const levels = ['Entry', 'Basic', 'Plus'];

const isAboutSnapshots = ({ goodsType, chargeType }: Question) =>
  (goodsType ?? chargeType) === 'glintraStrategy';

/** What is for sale, in the form that each of the two products knows. */
export const offers: CloudCalls = {
  'goods.info.GetCountryRights': (question: Question) =>
    isAboutSnapshots(question)
      ? { rightsList: ['Basic', 'Plus'].map((level) => ({ level, attrList: rightsOf(level, 'glintra') })) }
      : {
          rightsList: levels.map((level) => ({ level, attrList: rightsOf(level, 'protect') })),
          cheapList: [{ symbol: '$', salePrice: 1.99, serviceTime: month, channelNum: 1, level: 'Entry' }],
        },
  'goods.info.GetConsumerGoods': (question: Question & Partial<CameraKey>, state) => {
    if (isAboutSnapshots(question)) {
      return { groupItems: [{ goodItems: snapshotItems }], countryLevelRights: {} };
    }
    const { deviceId, channelId } = question;
    const camera = deviceId ? cameraOf({ deviceId, channelId }, state) : undefined;
    return { groupItems: [{ goodItems }], multiView: camera?.lenses.length || undefined };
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
