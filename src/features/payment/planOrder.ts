import type { DeviceTriple } from '../../core/bridge/hostRecords';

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
