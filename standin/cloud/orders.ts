import type { Device } from '../devices';
import type { CloudCalls, CloudState } from './cloud';
import { firstOrders, goods } from './ordersGoods';
import { refuse } from './refuse';

export type OrderStatus = 'unpaid' | 'paid' | 'delivered' | 'closed' | 'refunded';

export interface Order {
  orderNo: string;
  goodsId: string;
  status: OrderStatus;
  /** Moments in ms. */
  madeAt: number;
  payUntil: number;
  /** None while nobody knows when a paid order will be delivered. */
  deliverAt?: number;
  payName?: string;
  /** How often money moved. */
  charges: number;
  device?: OrderDevice;
}

export type OrderDevice = Partial<Pick<Device, 'name' | 'deviceId' | 'channelId' | 'productId'>>;

/** A payer's page or wallet that waits for its answer. */
export interface Payment {
  orderNo: string;
  payAppId: string;
  itemName: string;
  returnUrl: string;
  cancelUrl: string;
  answer?: 'approved' | 'cancelled';
  /** The payer's approval has been turned into money. */
  taken?: boolean;
}

export const ordersOfFirstDay = () => ({
  orders: firstOrders(Date.now()),
  payments: {} as Record<string, Payment>,
  /** Ms between a payment and its delivery; without a number nothing is delivered. */
  deliveryTime: 2_000 as number | undefined,
  /** The last digits of the card that pays the subscriptions. */
  renewalCard: '4242',
});

/** The plan that a delivered order has made bears the number of the order. */
const plansOf = (service: string): CloudCalls => ({
  [`${service}.GetStrategyInfo`]: ({ operateId }: { operateId: string }, state) => {
    if (find(operateId, state).status !== 'delivered') refuse(refused.unknown);
    return { strategyId: operateId };
  },
  [`${service}.StrategyDeviceList`]: ({ id }: { id: string }, state) => {
    const { deviceId, channelId, productId } = find(id, state).device ?? {};
    return {
      strategyInfo: { id, rightList: ['humanAlarmStrategy'] },
      deviceList: deviceId ? [{ deviceId, channelId, productId, velkaroPaasFlag: true }] : [],
    };
  },
});

const payNames: Record<string, string> = { 1: 'PayPal', 2: 'Credit card', 4: 'MoMo' };

const refused = { unknown: 10404, openOrder: 13403, expired: 13405, paidAlready: 13408, payment: 13409 };

type OrderNo = { orderNo: string };

export const orderCalls: CloudCalls = {
  ...plansOf('vas.protect'),
  ...plansOf('vas.glintra'),
  'vas.protect.SetDeviceAbilityBatch': () => undefined,

  'strategy.order.GetOrderList': ({ pageNum, pageSize, status }: ListRequest, state) => {
    const wanted = Object.values(state.orders)
      .map(upToDate)
      .filter((order) => listed[status]?.includes(order.status))
      .sort((one, other) => other.madeAt - one.madeAt);
    const end = pageNum * pageSize;
    return { orderList: wanted.slice(end - pageSize, end).map(told), hasNext: end < wanted.length };
  },

  'strategy.order.CloudStorageOrderDetailGet': ({ orderNo }: OrderNo, state) => told(find(orderNo, state)),

  'strategy.order.CloudStorageOrderCancel': ({ orderNo }: OrderNo, state) => {
    const order = find(orderNo, state);
    if (order.status !== 'unpaid') refuse(refused.paidAlready);
    order.status = 'closed';
  },

  'strategy.order.CreateOrder': ({ goodsList, deviceId, channelId, productId }: NewOrder, state) => {
    const goodsId = String(goodsList?.[0]?.goodsId);
    if (!goods[goodsId]) refuse(refused.expired);
    const open = Object.values(state.orders).find(
      (order) =>
        upToDate(order).status === 'unpaid' &&
        order.goodsId === goodsId &&
        order.device?.deviceId === deviceId,
    );
    if (open) refuse(refused.openOrder, { data: { orderNo: open.orderNo } });
    const orderNo = `82${Date.now()}${Object.keys(state.orders).length}`;
    const madeAt = Date.now();
    const device = deviceId ? { deviceId, channelId, productId } : undefined;
    const payUntil = madeAt + 24 * 3_600_000;
    state.orders[orderNo] = { orderNo, goodsId, status: 'unpaid', madeAt, payUntil, charges: 0, device };
    return { orderNo };
  },

  'strategy.order.CreatePayment': ({ payTypeVersion, ...payment }: NewPayment, state) => {
    const { status } = find(payment.orderNo, state);
    if (status === 'closed') refuse(refused.expired);
    if (status !== 'unpaid') refuse(refused.paidAlready);
    const id = `P${Object.keys(state.payments).length + 1}`;
    state.payments[id] = { ...payment, payAppId: String(payment.payAppId) };
    const wallet = payment.payAppId === '4';
    return { html: wallet ? `momo://pay?payment=${id}` : `https://paypal.standin.test/pay?payment=${id}` };
  },

  'strategy.pay.CloudStoragePaypalConfirm': ({ orderNo, payerId, token }: Confirmation, state) => {
    const payment = state.payments[token ?? ''];
    const belongs = payment?.orderNo === orderNo && payment.answer === 'approved' && payerId;
    if (!belongs || payment.taken) refuse(refused.payment);
    if (find(orderNo, state).status === 'closed') refuse(refused.expired);
    payment.taken = true;
    charge(orderNo, payment.payAppId, state);
  },

  'strategy.pay.GetPayResult': ({ orderNo }: OrderNo, state) => {
    const { status } = find(orderNo, state);
    const delivered = status === 'delivered';
    return { checkStatus: delivered || status === 'paid' ? 1 : 0, shipStatus: delivered ? 1 : 0 };
  },

  'strategy.order.GetPayInfoByStrategyId': (_, { renewalCard }) => ({
    payType: 'Card',
    payWay: renewalCard,
    subDate: '2026-03-14',
    serviceTime: 31 * 86_400,
    orderNo: 'order-6_2',
    paymentMethodId: `pm_${renewalCard}`,
    payVersion: 'stripe_v2',
    currencySymbol: '$',
    payAmount: '4.99',
    brand: 'Visa',
    goodsId: '2m',
  }),

  'strategy.pay.GetPayTypeList': () => ({
    payInfo: [
      { payAppId: 2, sort: 2, apiKey: 'pk_standin' },
      { payAppId: 1, sort: 1 },
      { payAppId: 4, sort: 3 },
    ],
  }),
};

/** Money moves. The outside takes it as often as a payer approves: to ask only once is the product's duty. */
export function charge(orderNo: string, payAppId: string, state: CloudState) {
  const order = find(orderNo, state);
  order.charges += 1;
  if (order.status !== 'unpaid') return;
  const deliverAt = state.deliveryTime === undefined ? undefined : Date.now() + state.deliveryTime;
  Object.assign(order, { status: 'paid', payName: payNames[payAppId], deliverAt });
}

function find(orderNo: string, state: CloudState): Order {
  const order = state.orders[orderNo];
  return order ? upToDate(order) : refuse(refused.unknown);
}

/** What time alone has done to an order. */
function upToDate(order: Order): Order {
  const { status, payUntil, deliverAt = Number.POSITIVE_INFINITY } = order;
  if (status === 'unpaid' && Date.now() >= payUntil) order.status = 'closed';
  if (status === 'paid' && Date.now() >= deliverAt) order.status = 'delivered';
  return order;
}

interface ListRequest {
  pageNum: number;
  pageSize: number;
  status: string;
}

interface NewOrder extends OrderDevice {
  goodsList?: { goodsId: number | string }[];
}

interface NewPayment extends Payment {
  payTypeVersion?: string;
}

interface Confirmation extends OrderNo {
  payerId?: string;
  token?: string;
}

/** Which orders the filters of a list ask for. */
const listed: Record<string, OrderStatus[]> = {
  '': ['unpaid', 'paid', 'delivered', 'closed', 'refunded'],
  0: ['unpaid'],
  10: ['paid'],
  1: ['delivered'],
  2: ['closed'],
};

const numbers: Record<OrderStatus, { orderStatus: number; shipStatus: number }> = {
  unpaid: { orderStatus: 0, shipStatus: 0 },
  paid: { orderStatus: 1, shipStatus: 0 },
  delivered: { orderStatus: 1, shipStatus: 1 },
  closed: { orderStatus: 2, shipStatus: 0 },
  refunded: { orderStatus: 4, shipStatus: 2 },
};

const seconds = (moment = 0) => Math.floor(moment / 1000);

/** An order as the cloud tells it. */
function told({ orderNo, goodsId, status, madeAt, payUntil, deliverAt, payName = '', device }: Order) {
  const { price, renews, ...good } = goods[goodsId];
  return {
    orderNo,
    ...numbers[status],
    createTime: seconds(madeAt),
    payName,
    currencySymbol: '$',
    orderAmount: price,
    lifeTimes: status === 'unpaid' ? seconds(payUntil - Date.now()) : 0,
    shipTimes: status === 'delivered' ? seconds(deliverAt) : 0,
    deviceName: device?.name ?? '',
    deviceId: device?.deviceId ?? '',
    channelId: device?.channelId ?? '',
    productId: device?.productId ?? '',
    autoRenewalStatus: renews ? 'on' : 'off',
    goodList: [
      { ...good, goodId: goodsId, goodNum: 1, salePrice: price, remainDay: good.serviceTime / 86_400 },
    ],
  };
}
