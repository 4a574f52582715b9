import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendLogNew } from '../../../core/reports/analytics';
import { record } from '../../../core/shell/record';
import { serviceConfig } from '../../../core/shell/serviceConfig';
import type { RenewPayInfo } from '../../payment/cardCalls';
import { openCloudPage } from '../../payment/openCloudPage';
import { type PayCentre, payCentrePath, withoutHashes } from '../../payment/payCentre';
import type { Plan } from '../records';

/** Opens the payment centre where a subscription gets another card. */
export function changeCard(
  info: RenewPayInfo,
  centre: PayCentre,
  { camera, chargeType, strategyId }: Subscription,
) {
  sendLogNew({
    event_id: 'v_credit_autorenewal_change_click',
    v_order_id_autorenewal: info.orderNo,
    v_plan_select: info.goodsId,
    v_plan_amount: info.payAmount,
    v_plan_amount_currency_type: info.currencySymbol,
    v_credit_card_type: info.brand,
  });
  const { language, enterFrom } = serviceConfig;
  const { key: moduleKey, texts } = record();
  const values = {
    orderNo: firstOrderOf(info),
    chargeType,
    // Subscriptions of the bank's first interface are changed in another way.
    strategyType: info.payVersion === 'stripe_v2' ? 'new' : 'old',
    strategyId,
    ...(!centre.servesAll && { ...camera, isRenew: 'true', type: 'change' }),
    enter_from: withoutHashes(enterFrom),
    lan: centre.servesAll ? language : texts.codeOf(language),
    toH5type: 'change',
    ...(!centre.servesAll && { moduleKey }),
    canSendObj: 1,
  };
  return openCloudPage(payCentrePath(centre, values));
}

/** The rest of its number counts the renewals. */
export const firstOrderOf = ({ orderNo }: RenewPayInfo) => orderNo.split('_')[0];

interface Subscription {
  chargeType: string;
  strategyId?: Plan['id'];
  /** The payment centre for plans wants to know which one it serves. */
  camera?: DeviceTriple;
}
