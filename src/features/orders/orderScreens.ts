import type { ParamListBase } from '@react-navigation/native';
import { record, type ServiceRecord } from '../../core/shell/record';
import type { VasOrder } from '../payment/order';
import type { PayerAt } from '../payment/sendPayer';
import type { OrderRoutes } from './routes';

/** What a module decides about its order screens. */
interface OrderScreens<RouteName extends string = string> {
  /** What the module calls their routes. These names also name their elements for the host's analytics. */
  routes: Record<keyof OrderRoutes, RouteName>;
  /** Asks the cloud for the orders of further services, beside those that every app knows. */
  chargeTypeList?: () => string[];
  /** Sends the payer off. */
  pay: (order: VasOrder, payAppId: string) => Promise<PayerAt | undefined>;
  /** What the names of the ways to pay begin with in the host's analytics. */
  payId: string;
  /** The host's analytics hear of every look at the list. */
  countsListViews?: boolean;
}

export interface SellingRecord<Routes extends ParamListBase = ParamListBase> extends ServiceRecord<Routes> {
  orders: OrderScreens<keyof Routes & string>;
}

export const orderScreens = () => record<SellingRecord>().orders;
