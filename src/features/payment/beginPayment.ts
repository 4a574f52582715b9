import { storage } from '../../core/phone/storage';
import { doubts, isBeingPaid, isMeant } from './doubts';

const key = 'payment:starts';

/** When a payment was begun last for each order, by any module of the phone. */
export const lastStarts = async () =>
  (await storage.get<Record<string, number | undefined>>(key).catch(() => null)) ?? {};

/**
 * To be called right before the payer or the bank can move money. From then on no approval from before is sent any more;
 * where one was, since the payer pressed, they are asked. Tells whether the payment is to go on.
 */
export async function beginPayment(orderNo: string) {
  await storage.save(key, { ...(await lastStarts()), [orderNo]: Date.now() }).catch(() => undefined);
  return !isBeingPaid(await doubts.of(orderNo)) || isMeant(orderNo);
}
