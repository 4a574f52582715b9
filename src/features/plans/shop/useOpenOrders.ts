/*
 * Returns a function that opens a single order or the list of orders, depending on whether the
 * target has an orderNo. It stays in the app where the product has both routes, and otherwise
 * starts a module of the host.
 */
import { host } from '../../../core/bridge/operations';
import { serviceConfig } from '../../../core/shell/serviceConfig';
import type { OrdersTarget } from '../../../service/components/PaymentErrorDialog';
import { tellNotOpened } from '../../payment/tellNotOpened';
import { product } from '../product';
import { useNavigation } from '../routes';

/** The way to the orders: here, or in the module that knows those of every service. */
export function useOpenOrders({ replaces = false } = {}) {
  const { navigate, replace } = useNavigation();
  const go = replaces ? replace : navigate;
  return (target: OrdersTarget) => {
    const { order, orders } = product().routes;
    // One missing route is enough to send both kinds of target elsewhere.
    if (!order || !orders) openElsewhere(target);
    else if ('orderNo' in target) go('order', { ...target, openPay: '' });
    else go('orders', target);
  };
}

function openElsewhere(target: OrdersTarget) {
  const { language: lan, enterFrom: enter_from } = serviceConfig;
  // The target travels as text, and the same text is passed under both keys.
  const launch = JSON.stringify({ ...target, lan, enter_from });
  const entry = 'orderNo' in target ? 'VasOrderDetail' : 'VasOrderList';
  host
    .startModule({ mk: 'vas-order-oversea', mn: entry, ext: launch, extendParam: launch })
    .catch(tellNotOpened);
}
