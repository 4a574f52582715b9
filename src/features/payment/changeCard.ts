import { host } from '../../core/bridge/operations';
import { record } from '../../core/shell/record';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { loading } from '../../core/ui/loading';
import { type PayCentre, payCentrePage, withoutHashes } from './payCentre';
import { payerStore } from './payer';

export interface Subscription {
  orderNo: string;
  chargeType: string;
  strategyId: string;
  /** Subscriptions of the bank's first interface are changed in another way. */
  strategyType: 'new' | 'old';
}

/** Opens the payment centre where a subscription gets another card. Some centres want to know more of it. */
export async function changeCard<Told extends Subscription>(subscription: Told, centre: PayCentre) {
  const { language, enterFrom } = serviceConfig;
  const { key: moduleKey, texts } = record();
  const pagesHost = await loading.during(payerStore.dispatch.payer.pagesHost());
  const values = {
    ...subscription,
    enter_from: withoutHashes(enterFrom),
    lan: centre.knowsModule ? texts.codeOf(language) : language,
    toH5type: 'change',
    ...(centre.knowsModule && { moduleKey }),
    canSendObj: 1,
  };
  await host.openUrl(payCentrePage(pagesHost, centre, values));
}
