import { goodItems, snapshotItems } from '../plans/goods';
import type { Order, OrderDevice, OrderStatus } from './orders';

const frontDoor = { deviceId: 'cam-1', channelId: '0' };
const garden = { deviceId: 'cam-2', channelId: '1' };

const day = 24 * 60 * 60;

/** Kinds of goods as the cloud numbers them. */
export const kinds = { storage: 0, protection: 4, glintra: 7, card: 9 };

const ofPlan = (kind: number, name: string, item: PlanItem): [string, Good] => {
  const { goodsId, level, channelNum, serviceTime, salePrice, isRenew, preferentialPrice } = item;
  const sold = good(kind, name, serviceTime, salePrice, { level, channelNum }, isRenew === 1);
  return [goodsId, { ...sold, firstPrice: preferentialPrice }];
};

const plans = goodItems.map((item) => ofPlan(kinds.protection, item.level, item));
const snapshots = snapshotItems.map((item) => ofPlan(kinds.glintra, 'Snapshots', item));

/** What the shop sells, by goods number. */
export const goods: Record<string, Good> = {
  ...Object.fromEntries([...plans, ...snapshots]),
  storage: good(kinds.storage, 'Cloud storage', 30 * day, '3.50'),
  voucher: good(kinds.card, 'Voucher', 7 * day, '10'),
};

type PlanItem = (typeof goodItems | typeof snapshotItems)[number] & { preferentialPrice?: number | string };

/** Some subscriptions begin cheaper. */
type Good = ReturnType<typeof good> & { firstPrice?: number | string };

function good(
  goodTypeId: number,
  goodName: string,
  serviceTime: number,
  price: string,
  spec?: object,
  renews = false,
) {
  return { goodTypeId, goodName, serviceTime, price, spec: spec && JSON.stringify(spec), renews };
}

/** Orders of the first day: one to pay of each kind, one in every state, and enough old ones for a second page. */
export function firstOrders(now: number): Record<string, Order> {
  const ago = (hours: number) => now - hours * 3_600_000;
  const orders = [
    order('order-1', 'plus-4-year', 'unpaid', ago(0.2), frontDoor),
    order('order-2', 'snapshots-5', 'unpaid', ago(0.5), garden),
    order('order-3', 'storage', 'unpaid', ago(1), frontDoor),
    order('order-4', 'voucher', 'unpaid', ago(2)),
    order('order-5', 'basic-2-month', 'paid', ago(3), garden),
    order('order-6', 'snapshots-1', 'delivered', ago(30), frontDoor),
    order('order-7', 'entry-1-month', 'closed', ago(60), frontDoor),
    order('order-8', 'storage', 'refunded', ago(90), garden),
  ];
  for (let index = 0; index < 20; index++) {
    orders.push(
      order(`81001002003${10 + index}`, 'basic-2-month', 'delivered', ago(200 + 744 * index), frontDoor),
    );
  }
  return Object.fromEntries(orders.map((made) => [made.orderNo, made]));
}

function order(
  orderNo: string,
  goodsId: string,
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
