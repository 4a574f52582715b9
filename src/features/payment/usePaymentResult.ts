import { useEffect, useState } from 'react';
import { useInFront } from '../../core/screen/useInFront';
import { withTimeLimit } from '../../core/shell/withTimeLimit';
import { checkAgain, checkPayment, type PaidOrder, type PaymentReturn, paidOrder } from './checkPayment';
import type { PaymentResult } from './paymentResult';

export type Outcome =
  | { is: 'checking' }
  /** `made` is there once it is known what has followed a payment, or that nothing has. */
  | { is: PaymentResult; order: PaidOrder; made?: MadePlan }
  /** The link names no order, and none was paid on this phone. */
  | { is: 'lost' };

/** The plan that an order has made, if any. */
export interface MadePlan {
  strategyId?: string | number;
}

/** How long somebody who has paid waits for the way on to what that has made, in ms. */
const patience = 15_000;

/** What follows a paid and delivered order. */
export type AfterPayment = (order: PaidOrder, back: PaymentReturn) => Promise<MadePlan | undefined>;

/**
 * Finds out how a payment ended, once for each time that a payer comes back. What is not paid by then may be paid later:
 * the cloud is asked again whenever somebody looks. `onPaid` follows a paid and delivered order even if nobody does.
 */
export function usePaymentResult(
  back: PaymentReturn,
  { chargeType, onPaid }: { chargeType: string; onPaid?: AfterPayment },
) {
  const [outcome, setOutcome] = useState<Outcome>({ is: 'checking' });

  async function tell(order: PaidOrder, is: PaymentResult) {
    if (is !== 'paid' || !onPaid) return setOutcome({ is, order, made: {} });
    setOutcome({ is, order });
    const made = await withTimeLimit(patience, onPaid(order, back)).catch(() => undefined);
    setOutcome({ is, order, made: made ?? {} });
  }

  async function find() {
    const order = await paidOrder(back, chargeType);
    if (order) await tell(order, await checkPayment(order, back));
    else setOutcome({ is: 'lost' });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each return of a payer opens a page of its own
  useEffect(() => {
    find();
  }, []);

  useInFront(() => {
    if (!('order' in outcome) || outcome.is === 'paid') return undefined;
    const { order } = outcome;
    let isWanted = true;
    checkAgain(order).then((result) => {
      if (isWanted && result) tell(order, result);
    });
    return () => {
      isWanted = false;
    };
  });

  return outcome;
}
