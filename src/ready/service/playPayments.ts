import { type ServiceConfig, serviceConfig } from '../../core/shell/serviceConfig';
import { payerStore } from '../../features/payment/payer';

/** What payments otherwise learn from the host and the cloud. */
export type Learnt = Partial<ServiceConfig> &
  Partial<
    Pick<ReturnType<typeof payerStore.getState>['payer'], 'userId' | 'country' | 'payTypes' | 'pagesHost'>
  >;

/** Lets payments play: without a host and a cloud, where every call fails, or with what they are told here. */
export function playPayments(learnt?: Learnt) {
  if (!learnt) {
    serviceConfig.mocksPayments = true;
    return;
  }
  const { userId, country, payTypes, pagesHost, ...account } = learnt;
  Object.assign(serviceConfig, account);
  const told = Object.entries({ userId, country, payTypes, pagesHost }).filter(
    ([, value]) => value !== undefined,
  );
  payerStore.dispatch.payer.update(Object.fromEntries(told));
}
