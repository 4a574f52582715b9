import type { OrdersTarget } from '../../../service/components/PaymentErrorDialog';
import { openOrders } from '../../payment/openOrders';
import { product } from '../product';
import { useNavigation } from '../routes';

/** The way to the orders that stand in the way of a purchase: here, or in the module that knows those of every service. */
export function useOpenOrders() {
  const { navigate } = useNavigation();
  return (target: OrdersTarget) => {
    const { order, orders } = product().routes;
    if (!order || !orders) openOrders(target);
    else if ('orderNo' in target) navigate('order', { ...target, openPay: '' });
    else navigate('orders', target);
  };
}
