import { openOrders } from '../payment/openOrders';
import { PaymentResultScreen } from '../payment/PaymentResultScreen';
import type { Outcome } from '../payment/usePaymentResult';
import { announcePlan } from './announcePlan';
import { product } from './product';

/** The end of a payment for a plan, or for cloud storage, which the module of the protection plans sells too. */
export function PlanPayResult() {
  return <PaymentResultScreen chargeType={product().goodsType} onPaid={announcePlan} onDone={leave} />;
}

const leave = (outcome: Outcome) =>
  openOrders('order' in outcome ? { orderNo: outcome.order.orderNo } : undefined);
