import type { PlanGood } from '../records';
import type { ForSale } from '../shop/forSale';

/** A plan that can take the place of one that the user has. */
export interface UpgradeGood extends Pick<PlanGood, 'channelNum' | 'serviceTime' | 'isRenew' | 'salePrice'> {
  id: PlanGood['goodsId'];
  level: string;
  symbol: string;
}

/** What the larger plans cost, less what the cloud credits for the old one. */
export const upgradesFor = (goods: readonly UpgradeGood[], credit: number): ForSale[] =>
  goods.map(({ id, level, channelNum, serviceTime, isRenew, salePrice, symbol }) => {
    const renews = Number(isRenew) === 1;
    const offer = {
      ...{ id, level, serviceTime, symbol, renews },
      cameras: Number(channelNum),
      price: salePrice,
    };
    if (credit === 0) return offer;
    const price = Math.max(Number(salePrice) - credit, 0);
    return {
      ...offer,
      price: price === 0 ? '0' : price.toFixed(2),
      usualPrice: salePrice,
      laterPrice: renews ? salePrice : undefined,
    };
  });
