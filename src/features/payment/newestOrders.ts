import type { ServicePostOptions } from '../../core/cloud/servicePost';
import { glintrasToo } from './orderCalls';
import { paymentApi } from './paymentApi';

/** The newest orders of one state, of every service. */
export async function newestOrders(status: string, options?: ServicePostOptions) {
  const question = { pageNum: 1, pageSize: 20, status, chargeTypeList: glintrasToo };
  return (await paymentApi.getOrderList(question, options)).orderList ?? [];
}
