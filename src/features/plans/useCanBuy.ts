import { record } from '../../core/shell/record';
import { payerStore } from '../payment/payer';

/** In one country the maker's own app sells nothing. */
export const useCanBuy = () =>
  payerStore.useStore(({ payer }) => payer.country?.toLowerCase()) !== 'ru' || Boolean(record().brand);
