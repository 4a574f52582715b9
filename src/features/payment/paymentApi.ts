import { postBy, type ServiceCloudRules } from '../../core/cloud/servicePost';
import { record } from '../../core/shell/record';
import { cardCalls } from './cardCalls';
import { orderCalls } from './orderCalls';

const post = postBy(() => record().paymentCloud ?? (record().cloud as ServiceCloudRules));

/** The cloud as payments ask it in the module that they start in. */
export const paymentApi = {
  ...orderCalls(post),
  ...cardCalls(post),
  getUserInfo: () => post<{ userId?: string | number; country?: string }>('user.info.GetUserInfo'),
  getPagesHost: () =>
    post<{ h5UrlConfig?: { domainAddr?: string } } | undefined>('common.service.GlobalConfigGet'),
};
