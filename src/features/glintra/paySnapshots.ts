import { capitalize } from '../../core/language/names';
import { sendPayClick } from '../../core/reports/analytics';
import { deviceFields } from '../payment/makeOrder';
import type { OrderToPay } from '../payment/orderToPay';
import { payOrder } from '../payment/payOrder';
import type { SoldPlan } from '../plans/shop/sale';

/** Sends the payer of a plan for snapshots off. */
export function paySnapshots(plan: SoldPlan) {
  const { offer, camera, payAppId, screenName } = plan;
  sendPayClick({
    v_device_model_list: camera.deviceId ? [camera.deviceId] : undefined,
    v_goods_num: 1,
    v_is_renew: offer.renews,
    v_package_name: offer.id,
    v_pay_type: payAppId,
    v_screen_name: screenName,
    v_service_level: offer.level,
    v_service_type: 'Glintra',
  });
  return payOrder(snapshotOrder(plan));
}

export const snapshotOrder = ({
  orderNo,
  payAppId,
  offer,
  camera,
  trial,
  upgradeOf,
}: SoldPlan): OrderToPay => ({
  orderNo,
  payAppId,
  chargeType: 'glintraStrategy',
  // Without a name, the way to pay stands for it.
  itemName: upgradeOf ? undefined : planName(offer.level),
  returnTo: {
    moduleKey: 'glintra-oversea-tq',
    moduleName: 'GlintraPayCheckResult',
    values: { isFree: Boolean(trial), isUpgrade: Boolean(upgradeOf), ...deviceFields(camera) },
  },
});

/** The name of the service, and of a level behind it as the cloud calls it. */
export const planName = (level = '') => `Glintra ${capitalize(level)}`.trimEnd();
