import { host } from '../../core/bridge/operations';
import { serviceConfig } from '../../core/shell/serviceConfig';
import type { OrdersTarget } from '../../service/components/PaymentErrorDialog';
import { tellNotOpened } from './tellNotOpened';

/** Opens one order, or all of them, in the module that knows the orders of every service. */
export function openOrders(target: OrdersTarget | Record<never, never> = {}) {
  const { language: lan, enterFrom: enter_from } = serviceConfig;
  const launch = JSON.stringify({ ...target, lan, enter_from });
  const entry = 'orderNo' in target ? 'VasOrderDetail' : 'VasOrderList';
  host
    .startModule({ mk: 'vas-order-oversea', mn: entry, ext: launch, extendParam: launch })
    .catch(tellNotOpened);
}
