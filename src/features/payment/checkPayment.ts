import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { quietly } from '../../core/cloud/servicePost';
import { wasLost } from '../../core/screen/failures';
import { isRefusal } from '../../service/paymentErrors';
import { type Doubt, doubts } from './doubts';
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
  isFree?: boolean;
  isUpgrade?: boolean;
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

/**
 * Finds out how a payment ended. Only the cloud is believed, and it may be slower than the payer: what may have moved money
 * is noted before anything else is asked, so that the payer can leave at any moment, and is not called failed.
 */
export async function checkPayment(
  { orderNo, payAppId }: PaidOrder,
  back: PaymentReturn,
): Promise<PaymentResult> {
  const way = payWayOf(payAppId);
  // Any web page can open a link that names no order: about the last one the cloud is asked, and nothing else believed.
  const isNamed = Boolean(back.payOrderNo || back.orderNo);
  const says = isNamed && way === 'card' ? back.result : undefined;
  // From the wallet, payers come here only by saying that they have paid.
  const saysPaid = (isNamed && way === 'momo') || says === 'success' || says === 'unship';
  if (says === 'fail') await doubts.settle(orderNo);
  let doubt = await doubts.of(orderNo);

  async function note(now: Doubt | undefined) {
    doubt = now;
    await doubts.keep(orderNo, now);
  }

  const approved: Doubt = `approved ${back.token}`;

  /** Turns what the payer approved at PayPal into money. */
  async function approve() {
    const before = doubt;
    let mayHaveMoved = false;
    await note(approved);
    try {
      if (wasPaid(await paymentApi.getOrderDetail({ orderNo }, quietly))) return;
      const { PayerID: payerId, custom, token } = back;
      const approval = { orderNo, payAppId: '1', payerId, custom, token };
      mayHaveMoved = true;
      await paymentApi.confirmPaypal({ ...approval, payTypeVersion: 'paypal_v2' }).catch((failure) => {
        mayHaveMoved = wasLost(failure);
        throw failure;
      });
    } finally {
      // One that was sent before may have been taken: a refusal then says nothing.
      if (!mayHaveMoved) await note(before);
    }
  }

  if (saysPaid && doubt !== 'confirmed') await note('claimed');
  // A link may be opened again later. Where another payment may have moved money, this one moves none unasked.
  const isApproved = way === 'paypal' && (isNamed || Boolean(back.token));
  let isToSend = isApproved && [undefined, 'again', approved].includes(doubt);
  const tries = way === 'paypal' || way === 'momo' ? 14 : 10;
  const result = await awaitResult(async () => {
    if (isToSend) {
      // Payers come back before their network: without an answer the approval is sent again.
      await approve().catch((failure) => {
        if (!isRefusal(failure)) throw failure;
      });
      isToSend = false;
    }
    return paymentApi.getPayResult({ orderNo });
  }, tries);
  return settled(orderNo, result, doubt);
}

/** How the order stands now, which may have been paid in another way since. Gives nothing where nobody knows more. */
export async function checkAgain({ orderNo }: PaidOrder) {
  const result = await awaitResult(() => paymentApi.getPayResult({ orderNo }), 1);
  const doubt = await doubts.of(orderNo);
  return result === 'unknown' && !doubt ? undefined : settled(orderNo, result, doubt);
}

/** Where the cloud knows of the money, there is no doubt any more. Until then nothing is called failed. */
async function settled(orderNo: string, result: PaymentResult, doubt?: Doubt): Promise<PaymentResult> {
  if (result !== 'paid' && result !== 'delivering') return doubt ? 'unknown' : result;
  await doubts.keep(orderNo, undefined);
  return result;
}
