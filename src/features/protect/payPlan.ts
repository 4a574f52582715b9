import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { sendPayClick } from '../../core/reports/analytics';
import { record } from '../../core/shell/record';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { amountOf } from '../../service/amounts';
import { planLevelOf } from '../../service/planLevels';
import { t } from '../../service/texts';
import { goodsOf, specOf, type VasOrder } from '../payment/order';
import { orderToPay } from '../payment/orderToPay';
import { payCentres, withoutHashes } from '../payment/payCentre';
import { payOrder } from '../payment/payOrder';
import { payWayOf } from '../payment/payWays';
import { type Payment, sendPayer } from '../payment/sendPayer';
import { trackPayWay } from '../payment/trackPayWay';
import { tripleOf } from '../plans/cameras';
import { product } from '../plans/product';
import type { SoldPlan } from '../plans/shop/sale';

/**
 * The order of a protection plan on its way to being paid. The payment centre reads it whole, by these names and in
 * this order.
 */
interface PlanOrder extends Partial<DeviceTriple> {
  orderNo: string;
  payAppId: string;
  level: string;
  /** 1 for a subscription. */
  isRenew: number;
  isFree: boolean;
  isUpgrade: boolean;
  /** Tells of the subscription that follows a free plan; known only while it is being sold. */
  freeStrategy?: object;
  plan_amount: string;
  plan_amount_currency_type: string;
  plan_select: string | number;
  /** The screen that pays, as analytics call it. */
  screen_name: string;
  deviceList?: DeviceTriple[];
}

/** The order of a plan that has just been sold. */
export function planOrderOf({
  orderNo,
  payAppId,
  offer,
  camera,
  trial,
  upgradeOf,
  screenName,
}: SoldPlan): PlanOrder {
  const { deviceId, channelId, productId } = camera;
  return {
    ...{ orderNo, payAppId, deviceId, channelId, productId },
    level: offer.level,
    isRenew: Number(offer.renews),
    isFree: Boolean(trial),
    isUpgrade: Boolean(upgradeOf),
    freeStrategy: trial
      ? {
          isRenew: Number(offer.renews),
          salePrice: offer.price,
          curSymbol: offer.symbol,
          serviceTime: offer.serviceTime,
          channelNum: offer.cameras,
          level: offer.level,
          hasAI: trial.detects,
          velkaroPaasFlag: trial.isOwn,
        }
      : {},
    plan_amount: String((upgradeOf && offer.usualPrice) ?? offer.price),
    plan_amount_currency_type: offer.currency ?? offer.symbol,
    plan_select: offer.id,
    screen_name: screenName,
    deviceList: upgradeOf?.cameras.map(tripleOf),
  };
}

/** Pays an order that was made earlier. One of another service is paid in the name of that. */
export function payEarlier(order: VasOrder, payAppId: string) {
  const toPay = orderToPay(order, payAppId);
  return toPay.chargeType === product().goodsType
    ? payPlan(earlierOrderOf(order, payAppId))
    : payOrder(toPay);
}

function earlierOrderOf(order: VasOrder, payAppId: string): PlanOrder {
  const { orderNo, deviceId, channelId, productId, orderAmount, currencySymbol, autoRenewalStatus } = order;
  const [good] = goodsOf(order);
  const { level = 'Basic', deductStrategyId } = specOf(good);
  const isUpgrade = Boolean(deductStrategyId);
  return {
    ...{ orderNo, payAppId, deviceId, channelId, productId, level },
    isRenew: Number(autoRenewalStatus === 'on'),
    // The credit of an upgrade may pay for it in full.
    isFree: !isUpgrade && amountOf(orderAmount) === 0,
    isUpgrade,
    plan_amount: String(orderAmount),
    plan_amount_currency_type: currencySymbol,
    plan_select: good?.goodId ?? '',
    screen_name: 'vOrderDetail',
  };
}

/** Sends the payer off to pay the order of a plan, by the protection module's own rules. */
export const payPlan = (order: PlanOrder) => sendPayer(planPayment(order), () => report(order));

export function planPayment(order: PlanOrder): Payment {
  const { orderNo, payAppId, isRenew, isUpgrade, isFree, freeStrategy = {} } = order;
  const { deviceId = '', channelId = '', productId = '' } = order;
  const { language: lan, enterFrom } = serviceConfig;
  const { key: moduleKey, texts } = record();
  const chargeType = product().goodsType;
  const enter_from = withoutHashes(enterFrom);
  return {
    orderNo,
    payAppId,
    chargeType,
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
    centre: payCentres.plans,
    centreValues: { ...order, enter_from, lan: texts.codeOf(lan), moduleKey, canSendObj: 1 },
    withoutVersion: false,
  };
}

function itemName({ payAppId, level }: PlanOrder) {
  return t(payWayOf(payAppId)?.tellsLevel ? planLevelOf(level).protection : 'page.title.common');
}

function report(order: PlanOrder) {
  const { payAppId, plan_amount, plan_amount_currency_type, plan_select, deviceId, deviceList } = order;
  trackPayWay(payAppId, {
    v_plan_amount: plan_amount,
    v_plan_amount_currency_type: plan_amount_currency_type,
    v_plan_select: plan_select,
  });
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
