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
  const approved = `approved ${token}` as const;
  let sending: Promise<void> | undefined;

  async function send() {
    let noted: Doubt = approved;
    let before = await doubts.of(orderNo);

    /** Where another payment may have moved money, or was begun since the payer came back, this one moves none unasked. */
    async function noteUnlessOvertaken(mark = '') {
      const doubt = await doubts.of(orderNo);
      const isFree = doubt === undefined || doubt === 'again' || `${doubt} `.startsWith(`${approved} `);
      if (!isFree || (await lastStarts())[orderNo] !== lastStart) return false;
      if (doubt !== noted) before = doubt;
      noted = `${approved}${mark}`;
      await doubts.keep(orderNo, noted);
      return true;
    }

    if (!(await noteUnlessOvertaken())) return;
    let mayHaveMoved = false;
    try {
      if (wasPaid(await paymentApi.getOrderDetail({ orderNo }, quietly))) return;
      // The payer may have changed that while the cloud was asked. Another page of the same link may be sending it as well:
      // a mark tells what is noted by which.
      if (!(await noteUnlessOvertaken(` ${Math.random()}`))) return;
      mayHaveMoved = true;
      await approve({ orderNo, payerId, custom, token });
    } catch (failure) {
      mayHaveMoved &&= wasLost(failure);
      if (!isRefusal(failure)) throw failure;
    } finally {
      // One that was sent before may have been taken: a refusal then says nothing.
      if (!mayHaveMoved) await doubts.takeBack(orderNo, noted, before);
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
