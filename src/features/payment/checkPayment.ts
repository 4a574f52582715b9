import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { approvalOf } from './approval';
import { doubts } from './doubts';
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

/** An order that a payer comes back from, whether they have paid it or not. */
export interface OrderToCheck {
  orderNo: string;
  payAppId?: string;
}

/** What the link lacks is filled in if the order is the one that was paid last. */
export async function orderToCheck(
  back: PaymentReturn,
  chargeType: string,
): Promise<OrderToCheck | undefined> {
  const orderNo = back.payOrderNo || back.orderNo;
  const payAppId = back.payAppId && String(back.payAppId);
  if (orderNo && payAppId) return { orderNo, payAppId };
  const last = await recallOrder(chargeType);
  if (orderNo) return { orderNo, payAppId: last?.orderNo === orderNo ? last.payAppId : undefined };
  return payAppId && last?.payAppId !== payAppId ? undefined : last;
}

/**
 * Finds out how a payment ended, and gives what finds it out again. Only the cloud is believed, and it may be slower than
 * the payer: what may have moved money is noted before anything else is asked, so that the payer can leave at any moment,
 * and is not called failed.
 */
export async function checkPayment(
  { orderNo, payAppId }: OrderToCheck,
  back: PaymentReturn,
  lastStart: number | undefined,
) {
  const way = payWayOf(payAppId);
  // Any web page can open a link that names no order: about the last one the cloud is asked, and nothing else believed.
  const isNamed = Boolean(back.payOrderNo || back.orderNo);
  const linkSays = isNamed ? way?.linkSays : undefined;
  const says = linkSays === 'result' ? back.result : undefined;
  const saysPaid = linkSays === 'paid' || says === 'success' || says === 'unship';
  if (says === 'fail') await doubts.settle(orderNo);
  if (saysPaid && (await doubts.of(orderNo)) !== 'confirmed') await doubts.keep(orderNo, 'claimed');
  const mayApprove = isNamed || Boolean(back.token);
  const approve = way?.approve && mayApprove ? approvalOf(orderNo, back, lastStart, way.approve) : undefined;

  async function ask() {
    await approve?.();
    return paymentApi.getPayResult({ orderNo });
  }

  return {
    result: await settled(orderNo, await awaitResult(ask, way?.tries ?? 10)),
    /** How the order stands now, which may have been paid in another way since. Gives nothing where nobody knows more. */
    async checkAgain() {
      const result = await awaitResult(ask, 1);
      return result === 'unknown' && !(await doubts.of(orderNo)) ? undefined : settled(orderNo, result);
    },
  };
}

/** Where the cloud knows of the money, there is no doubt any more. Until then nothing is called failed. */
async function settled(orderNo: string, result: PaymentResult): Promise<PaymentResult> {
  if (result !== 'paid' && result !== 'delivering') return (await doubts.of(orderNo)) ? 'unknown' : result;
  await doubts.keep(orderNo, undefined);
  return result;
}
