import { useEffect, useRef, useState } from 'react';
import { checkPayment, type PaidOrder, type PaymentReturn, paidOrder } from './checkPayment';
import type { PaymentResult } from './paymentResult';

export type Outcome =
  | { is: 'checking' }
  | { is: PaymentResult; order: PaidOrder; strategyId?: string | number }
  /** The link names no order, and none was paid on this phone. */
  | { is: 'lost' };

/** What follows a paid and delivered order. It may tell which plan the order has made. */
export type AfterPayment = (
  order: PaidOrder,
  back: PaymentReturn,
) => Promise<{ strategyId?: string | number } | undefined>;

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
      const plan = result === 'paid' && (await asked.onPaid?.(order, asked.back).catch(() => undefined));
      return { is: result, order, ...plan };
    }
    find().then((found) => shown && setOutcome(found));
    return () => {
      shown = false;
    };
  }, [asked]);

  return outcome;
}
