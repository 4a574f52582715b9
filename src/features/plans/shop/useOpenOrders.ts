import type { OrdersTarget } from '../../../service/components/PaymentErrorDialog';
import { openOrders } from '../../payment/openOrders';
import { product } from '../product';
import { useNavigation } from '../routes';

/** The way to the orders: here, or in the module that knows those of every service. */
export function useOpenOrders({ replaces = false } = {}) {
  const { navigate, replace } = useNavigation();
  const go = replaces ? replace : navigate;
  return (target: OrdersTarget) => {
    const { order, orders } = product().routes;
    if (!order || !orders) openOrders(target);
    else if ('orderNo' in target) go('order', { ...target, openPay: '' });
    else go('orders', target);
  };
}
