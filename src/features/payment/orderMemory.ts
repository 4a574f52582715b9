import { storage } from '../../core/phone/storage';
import { payerStore } from './payer';

/** The order that was paid last, for a return link that has lost a part of it. */
interface RememberedOrder {
  userId?: string;
  orderNo: string;
  payAppId: string;
  /** What comes once, after the payment, has been done. */
  isDone?: true;
}

const keyOf = (chargeType: string) => `${chargeType}:OrderCache`;

/** One order of each goods type is remembered. Nobody is kept from paying by a phone that has no room for it. */
export async function rememberOrder(chargeType: string, order: Omit<RememberedOrder, 'userId' | 'isDone'>) {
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

/** Whether what comes once is to be done now, for the order that was paid last here. Its link can be opened again and again. */
export async function isFirstReturn(chargeType: string, orderNo: string) {
  const last = await recallOrder(chargeType);
  if (last?.orderNo !== orderNo || last.isDone) return false;
  await storage.save(keyOf(chargeType), { ...last, isDone: true }).catch(() => undefined);
  return true;
}
