import { routesOf } from '../../core/screen/routesOf';
import { orderScreens } from './orderScreens';
import type { OrderTab } from './useOrderPages';

/** The order screens, with what each is told when it opens. What they are called is up to each module. */
export type OrderRoutes = {
  list: { type?: OrderTab };
  /** "1" offers the ways to pay at once. It is always said: a route inherits what the module was launched with. */
  detail: { orderNo: string; openPay: '' | '1'; enter_from?: string };
};

export const { useNavigation, useParams } = routesOf<OrderRoutes>(() => orderScreens().routes);
