import { useEffect, useRef } from 'react';
import { routesOf } from '../../core/screen/routesOf';
import { colors } from '../../service/colors';
import { Screen } from '../../service/components/Screen';
import { useTexts } from '../../service/texts';
import type { PaymentReturn } from './checkPayment';
import { PaymentResultView } from './PaymentResultView';
import { type AfterPayment, type Outcome, usePaymentResult } from './usePaymentResult';

const { useParams } = routesOf<{ result: PaymentReturn }>();

/** Where a payer comes back to. What a module decides about it are its properties. */
export function PaymentResultScreen({
  chargeType,
  onPaid,
  onDone,
  leavesWhenPaid = () => false,
}: {
  /** The goods type under which the order was remembered. */
  chargeType: string;
  /** Follows a paid and delivered order, whoever is looking. */
  onPaid?: AfterPayment;
  /** Leads on from a result. */
  onDone: (outcome: Outcome) => void;
  leavesWhenPaid?: (paid: Outcome) => boolean;
}) {
  const t = useTexts();
  const outcome = usePaymentResult(useParams<'result'>(), { chargeType, onPaid });
  const latest = useRef({ onDone, leavesWhenPaid });
  latest.current = { onDone, leavesWhenPaid };

  useEffect(() => {
    const { onDone, leavesWhenPaid } = latest.current;
    if (outcome.is === 'lost' || (outcome.is === 'paid' && leavesWhenPaid(outcome))) onDone(outcome);
  }, [outcome]);

  return (
    <Screen noScroll color={colors.white} header={{ title: t('common.title.payResult') }}>
      <PaymentResultView
        outcome={outcome}
        onDone={() => onDone(outcome)}
        elementId={`${chargeType}PayResult_confirm_1abfb0`}
      />
    </Screen>
  );
}
