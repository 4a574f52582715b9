import { money } from '../../../service/amounts';
import { priceUnitOf } from '../../../service/planLengths';
import { t } from '../../../service/texts';
import { cameraCountText } from '../cameras';
import type { Offer } from '../records';

/** Plans count 31 days a month. */
const month = 31 * 86_400;

/** What an offer costs, for how long, and for how many cameras: "$3.99/mo, per camera". */
export const offerText = ({ symbol, salePrice, serviceTime, channelNum }: Offer) =>
  t('equity.price', {
    price: money(symbol, salePrice),
    period: priceUnitOf(Number(serviceTime) || month),
    cameras: cameraCountText(Number(channelNum) || 1),
  });
