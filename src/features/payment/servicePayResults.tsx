import { announcePlan } from './announcePlan';
import { openOrders } from './openOrders';
import { PaymentResultScreen } from './PaymentResultScreen';
import type { Outcome } from './usePaymentResult';

/** The end of a payment for a protection plan or cloud storage. */
export function ProtectPayResult() {
  return <PaymentResultScreen chargeType="vipStrategy" onPaid={announcePlan('vas.protect')} onDone={leave} />;
}

/** The end of a payment for a Glintra plan. */
export function GlintraPayResult() {
  return (
    <PaymentResultScreen chargeType="glintraStrategy" onPaid={announcePlan('vas.glintra')} onDone={leave} />
  );
}

const leave = (outcome: Outcome) =>
  openOrders('order' in outcome ? { orderNo: outcome.order.orderNo } : undefined);
