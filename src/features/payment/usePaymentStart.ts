import { useState } from 'react';
import { loading } from '../../core/ui/loading';
import type { PaymentError } from '../../service/paymentErrors';
import { payerStore } from './payer';
import type { PayerAt } from './sendPayer';

interface Start {
  /** The payer has gone there, and only they know how it went. Who closes any other page is back and may pay again. */
  inWallet: boolean;
  /** Why the last payment did not start. */
  error?: PaymentError;
}

const atRest: Start = { inWallet: false };

/** A payment as the screen knows it on which it starts. */
export function usePaymentStart() {
  const [start, setStart] = useState(atRest);
  const fail = (error: PaymentError) => setStart({ ...atRest, error });

  return {
    ...start,
    /** Tells where the payer has gone, or nothing where no payment started. */
    async pay(send: () => Promise<PayerAt | undefined>) {
      try {
        const at = await payerStore.dispatch.payer.alone(() => {
          // Why the last one failed is not to be read beside what becomes of this one.
          setStart(atRest);
          return loading.during(send());
        });
        if (at) setStart({ inWallet: at === 'wallet' });
        return at;
      } catch (error) {
        fail(error as PaymentError);
      }
    },
    fail,
    leaveWallet: () => setStart(atRest),
  };
}
