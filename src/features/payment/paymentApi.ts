import { postBy } from '../../core/cloud/servicePost';
import { record, type ServiceRecord } from '../../core/shell/record';
import { cardCalls } from './cardCalls';
import { orderCalls } from './orderCalls';

const post = postBy(() => {
  const { cloud, paymentCloud = cloud } = record<ServiceRecord>();
  return paymentCloud;
});

/** The cloud as payments ask it in the module that they start in. */
export const paymentApi = {
  ...orderCalls(post),
  ...cardCalls(post),
  getUserInfo: () => post<{ userId?: string | number; country?: string }>('user.info.GetUserInfo'),
  /** Whether the user lets the app tell how it is used. */
  getExperienceSwitch: () => post<{ logReportEnable?: boolean }>('user.push.GetUserExperienceSwitch'),
  getPagesHost: () =>
    post<{ h5UrlConfig?: { domainAddr?: string } } | undefined>('common.service.GlobalConfigGet'),
};
