import { postBy } from '../../core/cloud/servicePost';
import { serviceCloudRules } from '../../service/cloudRules';
import { cardCalls } from './cardCalls';
import { orderCalls } from './orderCalls';

const post = postBy(() => serviceCloudRules.payment);

/** The cloud as payments ask it, whichever module they start in. */
export const paymentApi = {
  ...orderCalls(post),
  ...cardCalls(post),
  getUserInfo: () => post<{ userId?: string | number; country?: string }>('user.info.GetUserInfo'),
  getPagesHost: () =>
    post<{ h5UrlConfig?: { domainAddr?: string } } | undefined>('common.service.GlobalConfigGet'),
};
