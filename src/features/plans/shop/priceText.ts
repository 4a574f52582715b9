import { money } from '../../../service/amounts';
import { priceUnitOf } from '../../../service/planLengths';
import { t } from '../../../service/texts';
import type { ForSale } from './forSale';

/** What a period of a plan costs: "$9.99/mo". */
export const priceText = (
  { symbol, serviceTime }: Pick<ForSale, 'symbol' | 'serviceTime'>,
  price: ForSale['price'],
) => t('myService.order.price', { price: money(symbol, price), period: priceUnitOf(serviceTime) });
