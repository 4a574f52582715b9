import { host } from '../../core/bridge/operations';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { planFields, serviceTypeOf } from './order';
import type { OrderToPay } from './orderToPay';
import { payCentres, withoutHashes } from './payCentre';
import { payWayOf } from './payWays';
import { type Payment, resultParams, sendPayer } from './sendPayer';
import { trackPayWay } from './trackPayWay';

/** Sends the payer off to pay an order of any service. */
export const payOrder = (order: OrderToPay) =>
  sendPayer(paymentOf(order), (unpaid) =>
    trackPayWay(order.payAppId, { ...planFields(unpaid), v_service_type: serviceTypeOf(unpaid) }),
  );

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
  const name = itemName || payWayOf(payAppId)?.unnamed || '';
  return {
    orderNo,
    payAppId,
    chargeType,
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
    centre: payCentres.orders,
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
