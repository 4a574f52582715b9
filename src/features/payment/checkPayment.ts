import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { isRefusal } from '../../service/paymentErrors';
import { wasPaid } from './order';
import { recallOrder } from './orderMemory';
import { paymentApi } from './paymentApi';
import { awaitResult, type PaymentResult } from './paymentResult';
import { payWayOf } from './payWays';

/** What a payer brings back into the app: the launch values of the return link, and what the payer's page added. */
export interface PaymentReturn extends Partial<DeviceTriple> {
  payOrderNo?: string;
  orderNo?: string;
  payAppId?: string | number;
  /** Added by PayPal. */
  PayerID?: string;
  custom?: string;
  token?: string;
  /** Added by the payment centre: "success", "unship" or "fail". Anybody could write this into a link. */
  result?: string;
}

export interface PaidOrder {
  orderNo: string;
  payAppId?: string;
}

/** The order that a payer comes back from; what the link lacks is filled in if the order is the one that was paid last. */
export async function paidOrder(back: PaymentReturn, chargeType: string): Promise<PaidOrder | undefined> {
  const orderNo = back.payOrderNo || back.orderNo;
  const payAppId = back.payAppId && String(back.payAppId);
  if (orderNo && payAppId) return { orderNo, payAppId };
  const last = await recallOrder(chargeType);
  if (orderNo) return { orderNo, payAppId: last?.orderNo === orderNo ? last.payAppId : undefined };
  return payAppId && last?.payAppId !== payAppId ? undefined : last;
}

/** Finds out how a payment ended. Only the cloud is believed. */
export async function checkPayment(
  { orderNo, payAppId }: PaidOrder,
  back: PaymentReturn,
): Promise<PaymentResult> {
  const way = payWayOf(payAppId);
  const tries = way === 'paypal' || way === 'momo' ? 14 : 10;
  let approvalWaits = way === 'paypal';
  // From the wallet, payers come here only by saying that they have paid.
  let claimsPaid =
    way === 'momo' || (way === 'card' && (back.result === 'success' || back.result === 'unship'));
  const result = await awaitResult(async () => {
    if (approvalWaits) claimsPaid = await confirmPaypal(orderNo, back);
    approvalWaits = false;
    return paymentApi.getPayResult({ orderNo });
  }, tries);
  // The payer's side may be quicker than the cloud: who has just paid must not read that they have not.
  return result === 'unpaid' && claimsPaid ? 'unknown' : result;
}

/**
 * Turns what the payer approved into money. A link may be opened again later: only an order of which the cloud says that
 * it has not been paid is charged. Tells whether the cloud took the approval, and rejects where it did not answer, since
 * payers come back before their network.
 */
async function confirmPaypal(orderNo: string, { PayerID, custom, token }: PaymentReturn) {
  try {
    if (wasPaid(await paymentApi.getOrderDetail({ orderNo }, { silent: true }))) return false;
    const approval = { orderNo, payAppId: '1', payerId: PayerID, custom, token };
    await paymentApi.confirmPaypal({ ...approval, payTypeVersion: 'paypal_v2' });
    return true;
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    return false;
  }
}
