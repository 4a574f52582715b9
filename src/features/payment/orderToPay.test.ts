import { createStandin } from '../../../standin/testing';
import type { Good, VasOrder } from './order';
import { orderToPay } from './orderToPay';

const order: VasOrder = {
  orderNo: '42',
  orderStatus: 0,
  shipStatus: 0,
  createTime: 0,
  currencySymbol: '$',
  orderAmount: '0.00',
  autoRenewalStatus: 'on',
  deviceId: 'cam-1',
  productId: '-1',
};
const device = { deviceId: 'cam-1', channelId: '0' };

const plan = { isRenew: true, isFree: true, isUpgrade: false, ...device };
const upgrade = { level: 'plus', deductStrategyId: 'old' };

test.each<[number, object | undefined, string, string, string, object]>([
  [
    4,
    { level: 'Entry' },
    'vipStrategy',
    'Quvo Protect Lite',
    'QuvoProtectPayResult',
    { ...plan, level: 'Entry' },
  ],
  [
    4,
    upgrade,
    'vipStrategy',
    'Quvo Protect Plus',
    'QuvoProtectPayResult',
    { ...plan, level: 'plus', isUpgrade: true },
  ],
  [0, undefined, 'vipStrategy', 'Quvo Protect', 'QuvoProtectPayResult', plan],
  [
    7,
    { level: 'Entry' },
    'glintraStrategy',
    'Glintra Lite',
    'GlintraPayCheckResult',
    { isFree: true, isUpgrade: false, ...device },
  ],
  [9, undefined, 'Order', 'Order', 'VasOrderPayResult', {}],
])('goods of kind %s with %o', (goodTypeId, spec, chargeType, itemName, moduleName, values) => {
  createStandin().load('orders');
  const good = { goodTypeId, spec: spec && JSON.stringify(spec) } as Good;

  const toPay = orderToPay({ ...order, goodList: [good] }, '1');

  expect(toPay).toMatchObject({
    orderNo: '42',
    payAppId: '1',
    chargeType,
    itemName,
    returnTo: { moduleName },
  });
  expect(toPay.returnTo.values).toEqual(values);
});
