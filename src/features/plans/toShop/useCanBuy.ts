import { payerStore } from '../../payment/payer';
import { product } from '../product';

/** Whether plans are sold in the user's country. */
export function useCanBuy() {
  const country = payerStore.useStore(({ payer }) => payer.country?.toLowerCase());
  const { notSoldIn } = product();
  return !notSoldIn || country !== notSoldIn;
}
