import { storage } from '../../core/shell/storage';
import { confirmed } from '../../service/components/showDialog';
import { t } from '../../service/texts';

/** The payer went off to pay, and came back without a word; or says that they have paid, and the cloud knows nothing yet. */
export type Doubt = 'begun' | 'claimed';

const key = 'payment:doubts';

/** Every module of the phone that takes money reads them, by order. */
const read = async () => (await storage.get<Record<string, Doubt>>(key).catch(() => null)) ?? {};

/** Orders of which nobody knows whether money has moved. A phone without room for them keeps nobody from paying. */
export const doubts = {
  all: read,
  of: async (orderNo: string) => (await read())[orderNo],
  add: async (orderNo: string, doubt: Doubt) =>
    storage.save(key, { ...(await read()), [orderNo]: doubt }).catch(() => undefined),
  async settle(orderNo: string) {
    const { [orderNo]: settled, ...others } = await read();
    if (settled) await storage.save(key, others).catch(() => undefined);
  },
};

/** Whether an order is to be paid though money may have moved for it. */
export async function isMeant(orderNo: string) {
  if (!(await doubts.of(orderNo))) return true;
  return confirmed({
    title: t('payAgain.title'),
    content: t('payAgain.content'),
    confirmText: t('payAgain.confirm'),
    cancelText: t('button.cancel'),
  });
}
