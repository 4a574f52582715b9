import { useEffect } from 'react';
import { openOrders } from '../../payment/openOrders';
import { PaymentResultScreen } from '../../payment/PaymentResultScreen';
import type { Outcome } from '../../payment/usePaymentResult';
import { product } from '../product';
import { type PlanRoutes, useNavigation, useParams } from '../routes';
import { sendPlanView } from '../sendPlanView';
import { useCamera } from '../useCamera';
import { announcePlan } from './announcePlan';

/** The end of a payment for a plan, or for cloud storage, which the module of the protection plans sells too. */
export function PlanPayResult() {
  const { replace } = useNavigation();
  const { isFree, isUpgrade, freeStrategy } = useParams<'payResult'>();
  const camera = useCamera();
  useEffect(() => sendPlanView(product().screens.payment), []);
  const type = isTrue(isUpgrade) ? 'upgrade' : 'pay';
  const isTrial = type === 'pay' && isTrue(isFree);

  function leave(outcome: Outcome) {
    // A trial has begun once its subscription is paid, also before the cloud can show it.
    if (isTrial && outcome.is === 'paid') {
      const { order, strategyId } = outcome;
      return replace('trialResult', { ...camera, orderNo: order.orderNo, strategyId, freeStrategy });
    }
    if (hasPlan(outcome)) {
      const { strategyId } = outcome;
      return replace(type === 'upgrade' ? 'upgraded' : 'result', { ...camera, type, strategyId });
    }
    openOrders('order' in outcome ? { orderNo: outcome.order.orderNo } : undefined);
  }

  return (
    <PaymentResultScreen
      chargeType={product().goodsType}
      onPaid={announcePlan}
      onDone={leave}
      leavesWhenPaid={(paid) => isTrial || hasPlan(paid)}
    />
  );
}

const hasPlan = (
  outcome: Outcome,
): outcome is Outcome & { strategyId: NonNullable<PlanRoutes['result']['strategyId']> } =>
  'strategyId' in outcome && outcome.strategyId !== undefined;

/** A link's flags are texts. */
const isTrue = (flag: unknown) => String(flag) === 'true';
