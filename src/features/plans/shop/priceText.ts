import { money } from '../../../service/amounts';
import { priceUnitOf } from '../../../service/planLengths';
import { t } from '../../../service/texts';
import type { Offer } from '../records';
import type { ForSale } from './forSale';

/** What a period of a plan costs: "$9.99/mo". */
export const priceText = (
  { symbol, serviceTime }: Pick<ForSale, 'symbol' | 'serviceTime'>,
  price: ForSale['price'],
) => t('myService.order.price', { price: money(symbol, price), period: priceUnitOf(serviceTime) });

/** Plans count 31 days a month. */
const month = 31 * 86_400;

/** What an offer costs, for how long, and for how many cameras: "$3.99/mo, per camera". */
export const offerText = ({ symbol, salePrice, serviceTime, channelNum }: Offer) =>
  t('equity.price', {
    price: money(symbol, salePrice),
    period: priceUnitOf(Number(serviceTime) || month),
    cameras: t('good.model.deviceNumber.more', { number: Number(channelNum) || 1 }),
  });
