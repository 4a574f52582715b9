import { host } from '../../core/bridge/operations';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { goodsOf, planFields, serviceTypeOf, type VasOrder } from './order';
import { rememberOrder } from './orderMemory';
import type { OrderToPay } from './orderToPay';
import { payCentres, withoutHashes } from './payCentre';
import { payWayOf } from './payWays';
import { type Payment, resultParams, sendPayer } from './sendPayer';
import { trackPayWay } from './trackPayWay';

/** Sends the payer off to pay an order of any service. */
export function payOrder(order: OrderToPay) {
  return sendPayer(paymentOf(order), {
    centre: payCentres.orders,
    prepare(unpaid) {
      reportChoice(unpaid, order.payAppId);
      return rememberOrder(order.chargeType, { orderNo: order.orderNo, payAppId: order.payAppId });
    },
  });
}

/** Opens the result screen for a payer who came back without a link. */
export function openResult(order: OrderToPay) {
  const payment = paymentOf(order);
  const { moduleKey, moduleName } = payment.returnTo;
  const launch = JSON.stringify(resultParams(payment));
  return host.startModule({ mk: moduleKey, mn: moduleName, ext: launch, extendParam: launch });
}

export function paymentOf({ orderNo, payAppId, chargeType, itemName, returnTo }: OrderToPay): Payment {
  const { language: lan, enterFrom } = serviceConfig;
  const { moduleKey, moduleName, values } = returnTo;
  const enter_from = withoutHashes(enterFrom);
  const name = itemName || itemNames[payAppId];
  return {
    orderNo,
    payAppId,
    itemName: name,
    returnTo: {
      moduleKey,
      moduleName,
      values: { payAppId, payOrderNo: orderNo, lan, enter_from, chargeType, ...values },
    },
    cancelTo: {
      moduleKey: 'vas-order-oversea',
      moduleName: 'VasOrderList',
      values: { enter_from, chargeType, type: 'all', lan },
    },
    centreValues: {
      orderNo,
      payOrderNo: orderNo,
      payAppId,
      itemName: name,
      moduleKey,
      moduleName,
      enter_from,
      chargeType,
      ...values,
      lan,
      canSendObj: 1,
    },
  };
}

const itemNames: Record<string, string> = { 1: 'paypal', 2: 'stripe', 4: 'momopay' };

function reportChoice(order: VasOrder, payAppId: string) {
  const way = payWayOf(payAppId);
  if (way !== 'paypal' && way !== 'card') return;
  trackPayWay(way, {
    ...planFields(order),
    v_service_type: serviceTypeOf(goodsOf(order)[0]?.goodTypeId),
  });
}
