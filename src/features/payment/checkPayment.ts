import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { wasLost } from '../../core/screen/failures';
import { isRefusal } from '../../service/paymentErrors';
import { doubts } from './doubts';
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
  /** Flags, or their texts. */
  isFree?: unknown;
  isUpgrade?: unknown;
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
  const bankConfirmed = (await doubts.of(orderNo)) === 'confirmed';
  const approval = way === 'paypal' && !bankConfirmed ? paypalApproval(orderNo, back) : undefined;
  const tries = way === 'paypal' || way === 'momo' ? 14 : 10;
  const result = await awaitResult(async () => {
    await approval?.send();
    return paymentApi.getPayResult({ orderNo });
  }, tries);
  const claimsPaid =
    bankConfirmed ||
    approval?.maybeTaken() ||
    // From the wallet, payers come here only by saying that they have paid.
    way === 'momo' ||
    (way === 'card' && (back.result === 'success' || back.result === 'unship'));
  // The payer's side may be quicker than the cloud: who has just paid must not read that they have not.
  const known = result === 'unpaid' && claimsPaid ? 'unknown' : result;
  await (known === 'unknown' ? doubts.add(orderNo, 'claimed') : doubts.settle(orderNo));
  return known;
}

/**
 * Turns what the payer approved into money. A link may be opened again later: only an order of which the cloud says that
 * it has not been paid is charged. Without an answer the approval is sent again, since payers come back before their
 * network; what the cloud then says to the second does not undo the first.
 */
function paypalApproval(orderNo: string, { PayerID, custom, token }: PaymentReturn) {
  let isOver = false;
  let maybeTaken = false;

  async function approve() {
    if (wasPaid(await paymentApi.getOrderDetail({ orderNo }, { silent: true }))) return;
    const approval = { orderNo, payAppId: '1', payerId: PayerID, custom, token };
    try {
      await paymentApi.confirmPaypal({ ...approval, payTypeVersion: 'paypal_v2' });
      maybeTaken = true;
    } catch (failure) {
      maybeTaken ||= wasLost(failure);
      throw failure;
    }
  }

  return {
    maybeTaken: () => maybeTaken,
    async send() {
      if (isOver) return;
      await approve().catch((failure) => {
        if (!isRefusal(failure)) throw failure;
      });
      isOver = true;
    },
  };
}
