import type { CloudCalls } from '../family';
import { goodItems, snapshotItems } from './goods';

interface OldPlan {
  goodsType?: string;
  serviceTime: number;
  level?: string;
  channelNum: number;
}

const levels = ['Entry', 'Basic', 'Plus'];

/** Larger plans in place of one that runs, for as long and for as many cameras at least. */
export const upgrades: CloudCalls = {
  'goods.info.GetUpgradeGoodsNew': ({ goodsType, serviceTime, level = '', channelNum }: OldPlan) => {
    const items = goodsType === 'glintraStrategy' ? snapshotItems : goodItems;
    const higher = levels.slice(levels.indexOf(level) + 1);
    const fitting = items.filter(
      (good) => good.isRenew === 1 && good.serviceTime === serviceTime && good.channelNum >= channelNum,
    );
    const upgradeGoods = higher.flatMap((name) => {
      const { goodsId: id, ...good } = fitting.find((each) => each.level === name) ?? { goodsId: '' };
      return id ? [{ id, symbol: '$', ...good }] : [];
    });
    return { upgradeGoods };
  },
  'strategy.order.GetDeductionInfo': (_, { plans }) => ({ discountAmt: plans.credit }),
};
