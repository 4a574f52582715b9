import { sendPayClick } from '../../core/shell/analytics';
import { record } from '../../core/shell/record';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { planLevelOf } from '../../service/planLevels';
import { t } from '../../service/texts';
import { makeOrder, type Purchase } from '../payment/makeOrder';
import { rememberOrder } from '../payment/orderMemory';
import { payCentres, withoutHashes } from '../payment/payCentre';
import { payWayOf } from '../payment/payWays';
import { type Payment, sendPayer } from '../payment/sendPayer';
import { trackPayWay } from '../payment/trackPayWay';
import { product } from '../plans/product';
import type { PlanGood } from '../plans/records';
import { type PlanOrder, planOrderStore } from './planOrder';

/** Orders a plan and sends the payer off to pay it. */
export async function buyPlan(
  purchase: Purchase,
  { goodsId, level, isRenew, salePrice, curSymbol }: PlanGood,
  more: Pick<PlanOrder, 'isFree' | 'isUpgrade' | 'freeStrategy' | 'screen_name' | 'deviceList'>,
) {
  const orderNo = await makeOrder(purchase);
  const { payAppId, device: { deviceId, channelId, productId } = {} } = purchase;
  return payPlan({
    orderNo,
    payAppId,
    deviceId,
    channelId,
    productId,
    level,
    isRenew,
    plan_amount: String(salePrice),
    plan_amount_currency_type: curSymbol,
    plan_select: goodsId,
    ...more,
  });
}

/** Sends the payer off to pay the order of a plan, by the protection module's own rules. */
export function payPlan(order: PlanOrder) {
  return sendPayer(planPayment(order), {
    centre: payCentres.plans,
    withoutVersion: false,
    prepare: async () => {
      report(order);
      planOrderStore.dispatch.planOrder.update(order);
      await rememberOrder(product().goodsType, { orderNo: order.orderNo, payAppId: order.payAppId });
    },
  });
}

export function planPayment(order: PlanOrder): Payment {
  const { orderNo, payAppId, isRenew = 0, isUpgrade = false, isFree = false, freeStrategy = {} } = order;
  const { deviceId = '', channelId = '', productId = '' } = order;
  const { language: lan, enterFrom } = serviceConfig;
  const { key: moduleKey, texts } = record();
  const chargeType = product().goodsType;
  const enter_from = withoutHashes(enterFrom);
  return {
    orderNo,
    payAppId,
    itemName: itemName(order),
    returnTo: {
      moduleKey,
      moduleName: 'QuvoProtectPayResult',
      values: {
        ...{ chargeType, lan, payAppId, isRenew, deviceId, channelId, productId },
        ...{ payOrderNo: orderNo, isUpgrade, isFree, freeStrategy, enter_from },
      },
    },
    cancelTo: {
      moduleKey,
      moduleName: 'QuvoProtectOrderList',
      values: { type: 'all', lan, chargeType, enter_from },
    },
    centreValues: { ...order, enter_from, lan: texts.codeOf(lan), moduleKey, canSendObj: 1 },
  };
}

/** Only the wallet has room for the name of the plan. */
function itemName({ payAppId, level }: PlanOrder) {
  return t(payWayOf(payAppId) === 'momo' ? planLevelOf(level).protection : 'page.title.common');
}

function report(order: PlanOrder) {
  const { payAppId, plan_amount, plan_amount_currency_type, plan_select, deviceId, deviceList } = order;
  const way = payWayOf(payAppId);
  if (way === 'paypal' || way === 'card') {
    trackPayWay(way, {
      v_plan_amount: plan_amount,
      v_plan_amount_currency_type: plan_amount_currency_type,
      v_plan_select: plan_select,
    });
  }
  sendPayClick({
    v_device_model_list: deviceList?.map((device) => device.deviceId) ?? (deviceId ? [deviceId] : []),
    v_goods_num: 1,
    v_is_renew: order.isRenew,
    v_package_name: plan_select,
    v_pay_type: payAppId,
    v_screen_name: order.screen_name,
    v_service_level: order.level,
    v_service_type: 'VIP',
  });
}
