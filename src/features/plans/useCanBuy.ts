/*
 * Lets a purchase through when the product bars no country, the payer's country differs, or the
 * record has a brand.
 */
import { record } from '../../core/shell/record';
import { payerStore } from '../payment/payer';
import { product } from './product';

/** Other makers' apps sell everywhere. */
export function useCanBuy() {
  const country = payerStore.useStore(({ payer }) => payer.country?.toLowerCase());
  const { notSoldIn } = product();
  return !notSoldIn || country !== notSoldIn || Boolean(record().brand);
}
