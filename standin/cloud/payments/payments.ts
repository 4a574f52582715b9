import type { CloudCalls, CloudState } from '../family';
import { type OrderNo, orderOf, refused } from '../orders/orders';
import { refuse } from '../refuse';

/** How an order is to be paid. */
interface PayWay {
  payAppId: string;
  payTypeVersion?: string | false;
}

/** A payer's page or wallet that waits for its answer. */
export interface Payment extends PayWay {
  orderNo: string;
  itemName: string;
  returnUrl: string;
  cancelUrl: string;
  answer?: 'approved' | 'cancelled';
  /** The payer's approval has been turned into money. */
  taken?: boolean;
}

export const firstDay = () => ({
  /** By the token that the payer's page bears. */
  begun: {} as Record<string, Payment>,
  /** Ms between a payment and the moment when the cloud hears of it. */
  bookingTime: 0,
  /** Ms between a payment and its delivery; without a number nothing is delivered. */
  deliveryTime: 2_000 as number | undefined,
});

export const byCard = 'Credit card';

const payNames: Record<string, string> = { 1: 'PayPal', 2: byCard, 4: 'MoMo' };

export const calls: CloudCalls = {
  'strategy.order.CreatePayment': (payment: Payment, state) => {
    payable(payment.orderNo, state);
    requireVersion(payment);
    const id = `P${Object.keys(state.payments.begun).length + 1}`;
    state.payments.begun[id] = { ...payment, payAppId: String(payment.payAppId) };
    const wallet = payment.payAppId === '4';
    return { html: wallet ? `momo://pay?payment=${id}` : `https://paypal.standin.test/pay?payment=${id}` };
  },

  'strategy.pay.CloudStoragePaypalConfirm': (approval: Approval, state) => {
    const { orderNo, payerId, token } = approval;
    requireVersion(approval);
    const payment = state.payments.begun[token ?? ''];
    const belongs = payment?.orderNo === orderNo && payment.answer === 'approved' && payerId;
    if (!belongs || payment.taken) refuse(refused.payment);
    if (orderOf(orderNo, state).status === 'closed') refuse(refused.expired);
    payment.taken = true;
    charge(orderNo, payment.payAppId, state);
  },

  'strategy.pay.GetPayResult': ({ orderNo }: OrderNo, state) => {
    const { status } = orderOf(orderNo, state);
    const delivered = status === 'delivered';
    return { checkStatus: delivered || status === 'paid' ? 1 : 0, shipStatus: delivered ? 1 : 0 };
  },

  'strategy.pay.GetPayTypeList': () => ({
    payInfo: [
      { payAppId: 2, sort: 2, apiKey: 'pk_standin' },
      { payAppId: 1, sort: 1 },
      { payAppId: 4, sort: 3 },
    ],
  }),
};

/** PayPal has changed how it works. Other ways to pay have no version. */
function requireVersion({ payAppId, payTypeVersion }: PayWay) {
  if (String(payAppId) === '1' && payTypeVersion !== 'paypal_v2') refuse(refused.payment);
}

/** An order for which the cloud still takes money. */
export function payable(orderNo: string, state: CloudState) {
  const order = orderOf(orderNo, state);
  if (order.status === 'closed') refuse(refused.expired);
  if (order.status !== 'unpaid') refuse(refused.paidAlready);
  return order;
}

/** Money moves. The outside takes it as often as a payer approves: to ask only once is the product's duty. */
export function charge(
  orderNo: string,
  payAppId: string,
  state: CloudState,
  { bookingTime, deliveryTime }: Times = state.payments,
) {
  const order = orderOf(orderNo, state);
  order.charges += 1;
  if (order.status !== 'unpaid') return;
  const bookAt = Date.now() + bookingTime;
  const deliverAt = deliveryTime === undefined ? undefined : bookAt + deliveryTime;
  Object.assign(order, { payName: payNames[payAppId], bookAt, deliverAt });
  orderOf(orderNo, state);
}

type Times = Pick<ReturnType<typeof firstDay>, 'bookingTime' | 'deliveryTime'>;

interface Approval extends OrderNo, PayWay {
  payerId?: string;
  token?: string;
}
