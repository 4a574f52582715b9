import type { CloudCalls, CloudState } from '../family';
import { refuse } from '../refuse';
import { firstOrders, goods, kinds } from './goods';

export type OrderStatus = 'unpaid' | 'paid' | 'delivered' | 'closed' | 'refunded';

export interface Order {
  orderNo: string;
  goodsId: string;
  status: OrderStatus;
  /** Moments in ms. */
  madeAt: number;
  payUntil: number;
  /** When the cloud hears of a payment. */
  bookAt?: number;
  /** None while nobody knows when a paid order will be delivered. */
  deliverAt?: number;
  payName?: string;
  /** How often money moved. */
  charges: number;
  device?: OrderDevice;
  /** What comes free before the goods are paid for. */
  trial?: TrialTerms;
  /** The plan whose place it takes, and what is credited for that. */
  upgrades?: { strategyId: string; credit: number };
}

export interface TrialTerms {
  level: string;
  /** Seconds. */
  serviceTime: number;
  channelNum: number;
}

export interface OrderDevice {
  deviceId?: string;
  channelId?: string;
  productId?: string;
}

/** By order number. */
export const firstDay = () => firstOrders(Date.now());

export const refused = {
  unknown: 10404,
  openOrder: 13403,
  expired: 13405,
  paidAlready: 13408,
  payment: 13409,
};

export type OrderNo = { orderNo: string };

export const calls: CloudCalls = {
  'strategy.order.GetOrderList': ({ pageNum, pageSize, status, chargeTypeList = [] }: ListRequest, state) => {
    const wanted = Object.values(state.orders)
      .map(upToDate)
      .filter((order) => listed[status]?.includes(order.status))
      .filter(
        ({ goodsId }) =>
          goods[goodsId].goodTypeId !== kinds.glintra || chargeTypeList.includes('glintraStrategy'),
      )
      .sort((one, other) => other.madeAt - one.madeAt);
    const end = pageNum * pageSize;
    return {
      orderList: wanted.slice(end - pageSize, end).map((order) => told(order, state)),
      hasNext: end < wanted.length,
    };
  },

  'strategy.order.CloudStorageOrderDetailGet': ({ orderNo }: OrderNo, state) =>
    told(orderOf(orderNo, state), state),

  'strategy.order.CloudStorageOrderCancel': ({ orderNo }: OrderNo, state) => {
    const order = orderOf(orderNo, state);
    if (order.status === 'closed') refuse(refused.expired);
    if (order.status !== 'unpaid') refuse(refused.paidAlready);
    order.status = 'closed';
  },

  'strategy.order.CreateOrder': ({ goodsList, trial, trialData, strategyId, ...named }: NewOrder, state) => {
    const { deviceId, channelId, productId } = named;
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
    const order = state.orders[orderNo];
    if (trial) order.trial = trialData;
    if (strategyId) order.upgrades = { strategyId, credit: state.plans.credit ?? 0 };
    return { orderNo };
  },
};

export function orderOf(orderNo: string, state: CloudState): Order {
  const order = state.orders[orderNo];
  return order ? upToDate(order) : refuse(refused.unknown);
}

/** What time alone has done to an order. */
function upToDate(order: Order): Order {
  const { payUntil, bookAt = Number.POSITIVE_INFINITY, deliverAt = Number.POSITIVE_INFINITY } = order;
  if (order.status === 'unpaid' && Date.now() >= bookAt) order.status = 'paid';
  const { status } = order;
  if (status === 'unpaid' && Date.now() >= payUntil) order.status = 'closed';
  if (status === 'paid' && Date.now() >= deliverAt) order.status = 'delivered';
  return order;
}

interface ListRequest {
  pageNum: number;
  pageSize: number;
  status: string;
  chargeTypeList?: string[];
}

interface NewOrder extends OrderDevice {
  goodsList?: { goodsId: number | string }[];
  trial?: 0 | 1;
  trialData?: TrialTerms;
  strategyId?: string;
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

/** What is charged for an order. A trial costs nothing, and a larger plan less by the rest of the old one. */
export function dueFor({ goodsId, trial, upgrades }: Order) {
  const { price, firstPrice = price } = goods[goodsId];
  if (trial) return '0';
  return Math.max(upgrades ? Number(price) - upgrades.credit : Number(firstPrice), 0).toFixed(2);
}

/** An order as the cloud tells it. */
function told(order: Order, { devices }: CloudState) {
  const { orderNo, goodsId, status, madeAt, payUntil, deliverAt, payName = '', device, upgrades } = order;
  const { name = '' } = devices.find(({ deviceId }) => deviceId === device?.deviceId) ?? {};
  const { price, firstPrice, renews, ...good } = goods[goodsId];
  return {
    orderNo,
    ...numbers[status],
    createTime: seconds(madeAt),
    payName,
    currencySymbol: '$',
    orderAmount: dueFor(order),
    lifeTimes: status === 'unpaid' ? seconds(payUntil - Date.now()) : 0,
    shipTimes: status === 'delivered' ? seconds(deliverAt) : 0,
    deviceName: name,
    deviceId: device?.deviceId ?? '',
    channelId: device?.channelId ?? '',
    productId: device?.productId ?? '',
    autoRenewalStatus: renews ? 'on' : 'off',
    goodList: [
      {
        ...good,
        spec: upgrades
          ? JSON.stringify({ ...JSON.parse(good.spec ?? '{}'), deductStrategyId: upgrades.strategyId })
          : good.spec,
        goodId: goodsId,
        goodNum: 1,
        salePrice: price,
        remainDay: good.serviceTime / 86_400,
      },
    ],
  };
}
