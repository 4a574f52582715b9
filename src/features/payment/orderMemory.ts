import { storage } from '../../core/phone/storage';
import { payerStore } from './payer';

/** The order that was paid last, for a return link that has lost a part of it. */
interface RememberedOrder {
  userId?: string;
  orderNo: string;
  payAppId: string;
}

const keyOf = (chargeType: string) => `${chargeType}:OrderCache`;

/** One order of each goods type is remembered. Nobody is kept from paying by a phone that has no room for it. */
export async function rememberOrder(chargeType: string, order: Omit<RememberedOrder, 'userId'>) {
  const userId = await payerStore.dispatch.payer.userId().catch(() => undefined);
  await storage.save(keyOf(chargeType), { userId, ...order }).catch(() => undefined);
}

/** Another user's order is nobody's business, and so is one that was kept without knowing whose it is. */
export async function recallOrder(chargeType: string): Promise<RememberedOrder | undefined> {
  try {
    const userId = await payerStore.dispatch.payer.userId();
    const order = await storage.get<RememberedOrder>(keyOf(chargeType));
    return order && userId && String(order.userId) === userId ? order : undefined;
  } catch {
    return undefined;
  }
}
