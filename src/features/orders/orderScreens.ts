import type { ModuleRecord } from '../../core/shell/record';
import { record } from '../../core/shell/record';

/** What a module decides about its order screens. */
export interface OrderScreens {
  /** The routes of the screens; they also name their elements for the host's analytics. */
  list: string;
  detail: string;
  /** Asks the cloud for the orders of further services, beside those that every app knows. */
  chargeTypeList?: () => string[];
}

export interface SellingRecord extends ModuleRecord {
  orders: OrderScreens;
}

export const orderScreens = () => record<SellingRecord>().orders;
