import { useEffect, useRef, useState } from 'react';
import { checkPayment, type PaidOrder, type PaymentReturn, paidOrder } from './checkPayment';
import type { PaymentResult } from './paymentResult';

export type Outcome =
  | { is: 'checking' }
  | { is: PaymentResult; order: PaidOrder }
  /** The link names no order, and none was paid on this phone. */
  | { is: 'lost' };

/** What follows a paid and delivered order. */
export type AfterPayment = (order: PaidOrder, back: PaymentReturn) => Promise<unknown>;

/**
 * Finds out how a payment ended, once for each time that a payer comes back. `onPaid` follows a paid and delivered order
 * even if nobody looks at the screen any more.
 */
export function usePaymentResult(
  back: PaymentReturn,
  { chargeType, onPaid }: { chargeType: string; onPaid?: AfterPayment },
) {
  const [outcome, setOutcome] = useState<Outcome>({ is: 'checking' });
  const asked = useRef({ back, chargeType, onPaid }).current;

  useEffect(() => {
    let shown = true;
    async function find(): Promise<Outcome> {
      const order = await paidOrder(asked.back, asked.chargeType);
      if (!order) return { is: 'lost' };
      const result = await checkPayment(order, asked.back);
      if (result === 'paid') asked.onPaid?.(order, asked.back).catch(() => undefined);
      return { is: result, order };
    }
    find().then((found) => shown && setOutcome(found));
    return () => {
      shown = false;
    };
  }, [asked]);

  return outcome;
}
