import { storage } from '../../core/shell/storage';
import { confirmed } from '../../service/components/showDialog';
import { t } from '../../service/texts';
import { refusals } from './order';

/**
 * The payer went off to pay, and came back without a word; or money may well have moved, and the cloud knows nothing yet;
 * or the bank has said that it did.
 */
export type Doubt = 'begun' | 'claimed' | 'confirmed';

const key = 'payment:doubts';

/** Every module of the phone that takes money reads them, by order. */
const read = async () => (await storage.get<Record<string, Doubt>>(key).catch(() => null)) ?? {};

/** Orders of which nobody knows whether money has moved. A phone without room for them keeps nobody from paying. */
export const doubts = {
  all: read,
  of: async (orderNo: string) => (await read())[orderNo],
  /** What the bank has confirmed stays so until the cloud has booked it. */
  async add(orderNo: string, doubt: Doubt) {
    const known = await read();
    if (known[orderNo] === 'confirmed') return;
    await storage.save(key, { ...known, [orderNo]: doubt }).catch(() => undefined);
  },
  async settle(orderNo: string) {
    const { [orderNo]: settled, ...others } = await read();
    if (settled) await storage.save(key, others).catch(() => undefined);
  },
};

/** Whether an order is to be paid though money may have moved for it. Nobody is asked where it has. */
export async function isMeant(orderNo: string) {
  const doubt = await doubts.of(orderNo);
  if (!doubt) return true;
  if (doubt === 'confirmed') throw { code: refusals.paidAlready };
  return confirmed({
    title: t('payAgain.title'),
    content: t('payAgain.content'),
    confirmText: t('payAgain.confirm'),
    cancelText: t('button.cancel'),
  });
}
