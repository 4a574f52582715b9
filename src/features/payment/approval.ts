import { quietly } from '../../core/cloud/servicePost';
import { wasLost } from '../../core/screen/failures';
import { isRefusal } from '../../service/paymentErrors';
import { lastStarts } from './beginPayment';
import type { PaymentReturn } from './checkPayment';
import { type Doubt, doubts } from './doubts';
import { wasPaid } from './order';
import { paymentApi } from './paymentApi';
import type { Approve } from './payWays';

/**
 * What a payer has approved moves money once the cloud is told. Gives what tells it: payers come back before their
 * network, so it fails until the cloud has taken or refused the approval, and does nothing after that.
 */
export function approvalOf(
  orderNo: string,
  back: PaymentReturn,
  lastStart: number | undefined,
  approve: Approve,
) {
  const { PayerID: payerId, custom, token } = back;
  const approved: Doubt = `approved ${token}`;
  let sending: Promise<void> | undefined;

  /** Where another payment may have moved money, or was begun since the payer came back, this one moves none unasked. */
  async function noteUnlessOvertaken() {
    const doubt = await doubts.of(orderNo);
    const isFree = doubt === undefined || doubt === 'again' || doubt === approved;
    if (!isFree || (await lastStarts())[orderNo] !== lastStart) return false;
    await doubts.keep(orderNo, approved);
    return true;
  }

  async function send() {
    const before = await doubts.of(orderNo);
    if (!(await noteUnlessOvertaken())) return;
    let mayHaveMoved = false;
    try {
      if (wasPaid(await paymentApi.getOrderDetail({ orderNo }, quietly))) return;
      // The payer, or another page that they came back to, may have changed that while the cloud was asked.
      if (!(await noteUnlessOvertaken())) return;
      mayHaveMoved = true;
      await approve({ orderNo, payerId, custom, token });
    } catch (failure) {
      mayHaveMoved &&= wasLost(failure);
      if (!isRefusal(failure)) throw failure;
    } finally {
      // One that was sent before may have been taken: a refusal then says nothing.
      if (!mayHaveMoved) await doubts.takeBack(orderNo, approved, before);
    }
  }

  return () => {
    sending ??= send().catch((failure) => {
      sending = undefined;
      throw failure;
    });
    return sending;
  };
}
