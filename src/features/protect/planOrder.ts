import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { model, storeOf } from '../../core/shell/store';

/**
 * The order of a protection plan on its way to being paid. The payment centre reads it whole, by these names and in
 * this order.
 */
export interface PlanOrder extends Partial<DeviceTriple> {
  orderNo: string;
  payAppId: string;
  level?: string;
  /** 1 for a subscription. */
  isRenew?: number | boolean;
  isFree?: boolean;
  isUpgrade?: boolean;
  freeStrategy?: object;
  plan_amount: string;
  plan_amount_currency_type: string;
  plan_select: string | number;
  /** The screen that pays, as analytics call it. */
  screen_name: string;
  deviceList?: DeviceTriple[];
}

/** The one that was sent to be paid last, for the other screens of this container. */
const planOrder = model({ state: {} as Partial<PlanOrder>, updateReplaces: true });

export const planOrderStore = storeOf({ planOrder });
