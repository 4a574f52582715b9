import { amountOf, writeAmount } from '../../../service/amounts';
import { planNameOf } from '../../../service/planLengths';
import { t } from '../../../service/texts';
import { product } from '../product';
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
export const upgradesFor = (goods: readonly UpgradeGood[], credit: number | string): ForSale[] =>
  goods.flatMap(({ id, level, channelNum, serviceTime, isRenew, salePrice, curSymbol, symbol = '' }) => {
    const fullPrice = amountOf(salePrice, symbol);
    const credited = amountOf(credit, symbol);
    if (!fullPrice || credited === undefined) return [];
    const renews = Number(isRenew) === 1;
    const offer = {
      ...{ id, level, symbol, renews },
      serviceTime: Number(serviceTime),
      cameras: Number(channelNum),
      currency: curSymbol,
      price: salePrice,
    };
    if (credited === 0) return offer;
    const price = Math.max(fullPrice - credited, 0);
    return {
      ...offer,
      price: price === 0 ? '0' : writeAmount(price, { symbol, like: salePrice }),
      usualPrice: salePrice,
      laterPrice: renews ? salePrice : undefined,
    };
  });

export const tabOf = ({ level, id }: ForSale) => `${level} ${id}`;

/** What their tabs say. Those of one level also say for how many cameras they are, or how long they last. */
export const tabsOf = (offers: readonly ForSale[]) =>
  Object.fromEntries(
    offers.map((offer) => {
      const { level, cameras, serviceTime } = offer;
      const rivals = offers.filter((other) => other !== offer && other.level === level);
      const isTold = rivals.every((rival) => rival.cameras !== cameras);
      const more = isTold ? t('device.more', { number: cameras }) : planNameOf(serviceTime);
      const name = product().levelName(level);
      return [tabOf(offer), rivals.length > 0 ? t('common_with', { name, more }) : name];
    }),
  );
