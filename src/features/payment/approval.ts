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
  const approving = `approving ${token}` as const;
  const says = (doubt: Doubt | undefined, note: Doubt) => `${doubt} `.startsWith(`${note} `);
  let sending: Promise<void> | undefined;

  /** Where another payment may have moved money, or was begun since the payer came back, this one moves none unasked. */
  async function isOvertaken() {
    if ((await lastStarts())[orderNo] !== lastStart) return true;
    const doubt = await doubts.of(orderNo);
    return !(doubt === undefined || doubt === 'again' || says(doubt, approved) || says(doubt, approving));
  }

  async function send() {
    if (await isOvertaken()) return;
    const known = await doubts.of(orderNo);
    const before = says(known, approving) ? undefined : known;
    // The link may have opened several pages. The last one to note this sends it; the others come later, and find it sent.
    const mark = Math.random();
    let noted: Doubt = known && says(known, approved) ? known : `${approving} ${mark}`;
    await doubts.keep(orderNo, noted);
    let mayHaveMoved = false;
    try {
      if (wasPaid(await paymentApi.getOrderDetail({ orderNo }, quietly))) return;
      // The payer may have changed that while the cloud was asked.
      if (await isOvertaken()) return;
      const now = await doubts.of(orderNo);
      // A phone without room has kept no note.
      if (now !== noted && now !== known) throw new Error('Another page sends this approval');
      if (!says(noted, approved)) noted = `${approved} ${mark}`;
      await doubts.keep(orderNo, noted);
      mayHaveMoved = true;
      await approve({ orderNo, payerId, custom, token });
    } catch (failure) {
      mayHaveMoved &&= wasLost(failure);
      if (!isRefusal(failure)) throw failure;
    } finally {
      // One that was sent before may have been taken: a refusal then says nothing.
      if (!mayHaveMoved) await doubts.takeBack(orderNo, noted, before);
      // Two pages may have sent it all the same. Then this outlasts what the other one takes back.
      else if (!(await isOvertaken())) await doubts.keep(orderNo, approved);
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
