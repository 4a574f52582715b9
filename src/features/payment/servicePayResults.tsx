import { host } from '../../core/bridge/operations';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { announcePlan } from './announcePlan';
import { PaymentResultScreen } from './PaymentResultScreen';
import type { Outcome } from './usePaymentResult';

/** The end of a payment for a protection plan or cloud storage. */
export function ProtectPayResult() {
  return (
    <PaymentResultScreen chargeType="vipStrategy" onPaid={announcePlan('vas.protect')} onDone={openOrders} />
  );
}

/** The end of a payment for a Glintra plan. */
export function GlintraPayResult() {
  return (
    <PaymentResultScreen
      chargeType="glintraStrategy"
      onPaid={announcePlan('vas.glintra')}
      onDone={openOrders}
    />
  );
}

/** The order module knows everything else about an order. */
function openOrders(outcome: Outcome) {
  const { language: lan, enterFrom: enter_from } = serviceConfig;
  const order = 'order' in outcome && { orderNo: outcome.order.orderNo };
  const launch = JSON.stringify({ ...order, lan, enter_from });
  const entry = order ? 'VasOrderDetail' : 'VasOrderList';
  host.startModule({ mk: 'vas-order-oversea', mn: entry, ext: launch, extendParam: launch });
}
