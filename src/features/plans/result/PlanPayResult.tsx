import { useEffect } from 'react';
import { PaymentResultScreen } from '../../payment/PaymentResultScreen';
import type { Outcome } from '../../payment/usePaymentResult';
import { product } from '../product';
import { useNavigation, useParams } from '../routes';
import { sendPlanView } from '../sendPlanView';
import { useOpenOrders } from '../shop/useOpenOrders';
import { useCamera } from '../useCamera';
import { announcePlan } from './announcePlan';

/** The end of a payment for a plan, or for cloud storage, which the module of the protection plans sells too. */
export function PlanPayResult() {
  const { replace } = useNavigation();
  const openOrders = useOpenOrders({ replaces: true });
  const { isFree, isUpgrade } = useParams<'payResult'>();
  const camera = useCamera();
  useEffect(() => sendPlanView(product().screens.payment), []);
  const type = isUpgrade ? 'upgrade' : 'pay';
  const isTrial = type === 'pay' && isFree;

  function leave(outcome: Outcome) {
    // A trial has begun once its subscription is paid, also before the cloud can show it.
    if (isTrial && outcome.is === 'paid') {
      const { order, made } = outcome;
      return replace('trialResult', { ...camera, ...made, orderNo: order.orderNo });
    }
    const strategyId = 'made' in outcome ? outcome.made?.strategyId : undefined;
    if (strategyId !== undefined) {
      return replace(type === 'upgrade' ? 'upgraded' : 'result', { ...camera, type, strategyId });
    }
    openOrders('order' in outcome ? { orderNo: outcome.order.orderNo } : { type: 'all' });
  }

  return (
    <PaymentResultScreen
      chargeType={product().goodsType}
      onPaid={announcePlan}
      onDone={leave}
      leavesWith={({ strategyId }) => isTrial || strategyId !== undefined}
    />
  );
}
