import { record } from '../../../core/shell/record';
import { payerStore } from '../../payment/payer';
import { product } from '../product';

/** Whether plans are sold in the user's country. In other makers' apps they are sold in all. */
export function useCanBuy() {
  const country = payerStore.useStore(({ payer }) => payer.country?.toLowerCase());
  const { notSoldIn } = product();
  return !notSoldIn || country !== notSoldIn || Boolean(record().brand);
}
