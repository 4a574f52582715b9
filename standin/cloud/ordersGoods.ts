import { frontDoor, garden } from '../devices';
import type { Order, OrderDevice, OrderStatus } from './orders';

const day = 24 * 60 * 60;
const month = 31 * day;
const year = 372 * day;

/** Kinds of goods as the cloud numbers them. */
const kinds = { storage: 0, protection: 4, glintra: 7, card: 9 };

/** What the shop sells, by goods number. */
export const goods = {
  101: good(kinds.protection, 'Plus, a year', year, '99.99', { level: 'Plus', channelNum: 3 }, true),
  102: good(kinds.protection, 'Basic, a month', month, '4.99', { level: 'Basic', channelNum: 1 }, true),
  103: good(kinds.protection, 'Lite, a month', month, '1.99', { level: 'Entry', channelNum: 1 }),
  201: good(kinds.glintra, 'Snapshots, a month', month, '2.49', { level: 'Basic', channelNum: 1 }),
  202: good(kinds.glintra, 'Snapshots, a year', year, '24.90', { level: 'Plus', channelNum: 5 }, true),
  301: good(kinds.storage, 'Cloud storage, 30 days', 30 * day, '3.50', undefined),
  401: good(kinds.card, 'Voucher, 7 days', 7 * day, '10', undefined),
};

export type GoodsNumber = keyof typeof goods;

function good(
  goodTypeId: number,
  goodName: string,
  serviceTime: number,
  price: string,
  spec: object | undefined,
  renews = false,
) {
  return { goodTypeId, goodName, serviceTime, price, spec: spec && JSON.stringify(spec), renews };
}

/** Orders of the first day: one to pay of each kind, one in every state, and enough old ones for a second page. */
export function firstOrders(now: number): Record<string, Order> {
  const ago = (hours: number) => now - hours * 3_600_000;
  const orders = [
    order('order-1', 101, 'unpaid', ago(0.2), frontDoor),
    order('order-2', 202, 'unpaid', ago(0.5), garden),
    order('order-3', 301, 'unpaid', ago(1), frontDoor),
    order('order-4', 401, 'unpaid', ago(2)),
    order('order-5', 102, 'paid', ago(3), garden),
    order('order-6', 201, 'delivered', ago(30), frontDoor),
    order('order-7', 103, 'closed', ago(60), frontDoor),
    order('order-8', 301, 'refunded', ago(90), garden),
  ];
  for (let index = 0; index < 20; index++) {
    orders.push(order(`81001002003${10 + index}`, 102, 'delivered', ago(200 + 744 * index), frontDoor));
  }
  return Object.fromEntries(orders.map((made) => [made.orderNo, made]));
}

function order(
  orderNo: string,
  goodsId: GoodsNumber,
  status: OrderStatus,
  madeAt: number,
  device?: OrderDevice,
): Order {
  const wasPaid = status !== 'unpaid' && status !== 'closed';
  return {
    orderNo,
    goodsId,
    status,
    madeAt,
    payUntil: madeAt + 24 * 3_600_000,
    charges: wasPaid ? 1 : 0,
    ...(wasPaid && { payName: 'PayPal' }),
    ...(status === 'delivered' && { deliverAt: madeAt + 65_000 }),
    device,
  };
}
