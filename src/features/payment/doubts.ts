import { storage } from '../../core/phone/storage';
import { confirmed } from '../../service/components/showDialog';
import { t } from '../../service/texts';
import { refusals } from './order';

/** What may have become of an order's money while the cloud knows nothing of it. */
export type Doubt =
  /** The payer went off to pay, and came back without a word. */
  | 'begun'
  /** The payer says that they have paid, or the bank was asked and did not answer. */
  | 'claimed'
  /** PayPal is about to be told that the payer agrees, by one page of those that the same link has opened. */
  | `approving ${string}`
  /** PayPal was told that the payer agrees. The same approval takes no more money when it is sent again. */
  | `approved ${string}`
  /** Money may have moved in one of these ways, and the payer wants to pay once more all the same. */
  | 'again'
  /** The bank has said that it moved. */
  | 'confirmed';

const key = 'payment:doubts';

/** Every module of the phone that takes money reads them, by order. */
const read = async () => (await storage.get<Record<string, Doubt>>(key).catch(() => null)) ?? {};

/** A doubt is noted before money can move, and stays until somebody who knows settles it. */
export const doubts = {
  all: read,
  of: async (orderNo: string): Promise<Doubt | undefined> => (await read())[orderNo],
  /** None is kept where the cloud knows, or nothing has moved. A phone without room for them keeps nobody from paying. */
  async keep(orderNo: string, doubt: Doubt | undefined) {
    const known = await read();
    if (known[orderNo] === doubt) return;
    await storage.save(key, { ...known, [orderNo]: doubt }).catch(() => undefined);
  },
  /** Nothing came of what was noted. What others have noted since stands. */
  async takeBack(orderNo: string, noted: Doubt, before?: Doubt) {
    if ((await doubts.of(orderNo)) === noted) await doubts.keep(orderNo, before);
  },
  /** The payer or the bank knows that nothing came of what was begun. About an earlier payment that says nothing. */
  settle: (orderNo: string) => doubts.takeBack(orderNo, 'begun'),
};

/** An order is offered to be paid again only after some time, or where the payer has asked for that. */
export const isBeingPaid = (doubt: Doubt | undefined) =>
  doubt !== undefined && doubt !== 'begun' && doubt !== 'again';

/** Whether an order is to be paid though money may have moved for it. Nobody is asked where it has. */
export async function isMeant(orderNo: string) {
  const doubt = await doubts.of(orderNo);
  if (!doubt) return true;
  if (doubt === 'confirmed') throw { code: refusals.paidAlready };
  const isWanted = await confirmed({
    title: t('payAgain.title'),
    content: t('payAgain.content'),
    confirmText: t('payAgain.confirm'),
    cancelText: t('button.cancel'),
  });
  if (isWanted) await doubts.keep(orderNo, doubt === 'begun' ? undefined : 'again');
  return isWanted;
}
