import { useLoad } from '../../core/screen/useLoad';
import { ordersApi } from './ordersApi';

/** One order, loaded anew whenever the user comes back to it: it may have been paid meanwhile. */
export function useOrder(orderNo: string) {
  const { answer: order, ...loaded } = useLoad(() => ordersApi.getOrderDetail({ orderNo }), {
    about: orderNo,
  });
  return { order, ...loaded };
}
