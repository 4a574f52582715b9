import { amountOf, writeAmount } from '../../../service/amounts';
import type { PlanGood } from '../records';
import type { ForSale } from '../shop/forSale';

/** A plan that can take the place of one that the user has. */
export interface UpgradeGood extends Pick<PlanGood, 'channelNum' | 'serviceTime' | 'isRenew' | 'salePrice'> {
  id: PlanGood['goodsId'];
  level: string;
  symbol?: string;
  curSymbol?: string;
}

/** What the larger plans cost, less what the cloud credits for the old one. One without a price is not sold. */
export const upgradesFor = (goods: readonly UpgradeGood[], credit: number): ForSale[] =>
  goods.flatMap(({ id, level, channelNum, serviceTime, isRenew, salePrice, curSymbol, symbol = '' }) => {
    const fullPrice = amountOf(salePrice);
    if (!fullPrice) return [];
    const renews = Number(isRenew) === 1;
    const offer = {
      ...{ id, level, symbol, renews },
      serviceTime: Number(serviceTime),
      cameras: Number(channelNum),
      currency: curSymbol,
      price: salePrice,
    };
    if (credit === 0) return offer;
    const price = Math.max(fullPrice - credit, 0);
    return {
      ...offer,
      price: price === 0 ? '0' : writeAmount(price, { symbol, like: salePrice }),
      usualPrice: salePrice,
      laterPrice: renews ? salePrice : undefined,
    };
  });
