import { useEffect, useRef, useState } from 'react';
import { useInFront } from '../../core/screen/useInFront';
import { useLookAfter } from '../../core/screen/useLookAfter';
import { withTimeLimit } from '../../core/shell/withTimeLimit';
import { lastStarts } from './beginPayment';
import { checkPayment, type OrderToCheck, orderToCheck, type PaymentReturn } from './checkPayment';
import type { OrderNo } from './orderCalls';
import type { PaymentResult } from './paymentResult';

export type Outcome =
  | { is: 'checking' }
  /** `made` is there once it is known what has followed a payment, or that nothing has. */
  | { is: PaymentResult; order: OrderToCheck; made?: MadePlan }
  /** The link names no order, and none was paid on this phone. */
  | { is: 'lost' };

/** The plan that an order has made, if any. */
export interface MadePlan {
  strategyId?: string | number;
}

/** How long somebody who has paid waits for the way on to what that has made, in ms. */
const patience = 15_000;

/** What follows a paid and delivered order. */
export type AfterPayment = (order: OrderNo, back: PaymentReturn) => Promise<MadePlan | undefined>;

/**
 * Finds out how a payment ended, once for each time that a payer comes back. What is not paid by then may be paid later:
 * the cloud is asked again as long as somebody looks. `onPaid` follows a paid and delivered order even if nobody does.
 */
export function usePaymentResult(
  back: PaymentReturn,
  { chargeType, onPaid }: { chargeType: string; onPaid?: AfterPayment },
) {
  const [outcome, setOutcome] = useState<Outcome>({ is: 'checking' });
  const payment = useRef<Awaited<ReturnType<typeof checkPayment>>>(undefined);

  async function tell(order: OrderToCheck, is: PaymentResult) {
    if (is !== 'paid' || !onPaid) return setOutcome({ is, order, made: {} });
    setOutcome({ is, order });
    const made = await withTimeLimit(patience, onPaid(order, back)).catch(() => undefined);
    setOutcome({ is, order, made: made ?? {} });
  }

  async function find() {
    const starts = await lastStarts();
    const order = await orderToCheck(back, chargeType);
    if (!order) return setOutcome({ is: 'lost' });
    payment.current = await checkPayment(order, back, starts[order.orderNo]);
    await tell(order, payment.current.result);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each return of a payer opens a page of its own
  useEffect(() => {
    find();
  }, []);

  async function look(order: OrderToCheck) {
    const result = await payment.current?.checkAgain();
    if (result) await tell(order, result);
  }

  const isOpen = 'order' in outcome && outcome.is !== 'paid';
  const lookNow = useLookAfter(isOpen ? () => look(outcome.order) : undefined);
  useInFront(() => {
    lookNow();
    return undefined;
  });

  return outcome;
}
