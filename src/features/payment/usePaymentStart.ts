import { useState } from 'react';
import { loading } from '../../core/ui/loading';
import type { PaymentError } from '../../service/paymentErrors';
import { payerStore } from './payer';
import type { PayerAt } from './sendPayer';

/**
 * A payment as the screen knows it on which it starts. It is at rest before, and again once the payer is on a page:
 * whoever closes that is back on the order and may pay again. Of the wallet only the payer knows how it went.
 */
type Start = { is: 'atRest' } | { is: 'inWallet' } | { is: 'failed'; error: PaymentError };

export function usePaymentStart() {
  const [start, setStart] = useState<Start>({ is: 'atRest' });
  const fail = (error: PaymentError) => setStart({ is: 'failed', error });

  return {
    /** Tells where the payer has gone, or nothing where no payment started. */
    async pay(send: () => Promise<PayerAt | undefined>) {
      try {
        const at = await payerStore.dispatch.payer.alone(() => {
          // Why the last one failed is not to be read beside what becomes of this one.
          setStart({ is: 'atRest' });
          return loading.during(send());
        });
        if (at) setStart({ is: at === 'wallet' ? 'inWallet' : 'atRest' });
        return at;
      } catch (error) {
        fail(error as PaymentError);
      }
    },
    fail,
    error: start.is === 'failed' ? start.error : undefined,
    inWallet: start.is === 'inWallet',
    leaveWallet: () => setStart({ is: 'atRest' }),
  };
}
