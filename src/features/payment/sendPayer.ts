import { host } from '../../core/bridge/operations';
import { otherApps } from '../../core/phone/otherApps';
import { doubts, isMeant } from './doubts';
import type { VasOrder } from './order';
import { type PayCentre, payCentrePage } from './payCentre';
import { payerStore } from './payer';
import { paymentApi } from './paymentApi';
import { payWayOf } from './payWays';
import { type Destination, returnLink } from './returnLink';
import { unpaidOrder } from './unpaidOrder';

/** Everything about a payment that others need to know. It is handed over whole, and nothing of it is looked up later. */
export interface Payment {
  orderNo: string;
  payAppId: string;
  /** What the payer's page calls the purchase. */
  itemName: string;
  /** Where the payer comes back to. */
  returnTo: Destination;
  cancelTo: Destination;
  /** What the payment centre is told, in this order. */
  centreValues: object;
}

/**
 * What a result screen hears of a payment where no link leads to it: the same, and the order under both of its names. No
 * value is left out, so that none of an earlier payment shines through.
 */
export function resultParams({ orderNo, returnTo }: Payment) {
  return { orderNo, ...returnTo.values };
}

/** What a module decides about the road of its payments. */
export interface PaymentRoad {
  centre: PayCentre;
  /** What the cloud is told of the version of a payment that has none. */
  withoutVersion?: false;
  /** Keeps the order and reports the choice, before the payer leaves. */
  prepare: (order: VasOrder) => Promise<unknown>;
}

/** Where the payer has been sent. The wallet may let them come back on their own. */
export type PayerAt = 'page' | 'wallet';

/** The cloud may need a moment until it has a payer's page. */
const pageTries = 10;

/**
 * Sends the payer to where the order is paid, and tells where that is; nothing where they would rather wait for the
 * answer to an earlier payment, or have gone elsewhere. Fails with what the payment error dialog explains.
 */
export async function sendPayer(payment: Payment, road: PaymentRoad): Promise<PayerAt | undefined> {
  const way = payWayOf(payment.payAppId);
  if (!way) throw { code: 'notSupportPayType' };
  if (!(await isMeant(payment.orderNo))) return undefined;
  await road.prepare(await unpaidOrder(payment.orderNo));
  const address =
    way === 'card'
      ? payCentrePage(await payerStore.dispatch.payer.pagesHost(), road.centre, payment.centreValues)
      : await payerAddress(payment, way === 'paypal' ? 'paypal_v2' : road.withoutVersion);
  if (way === 'momo' && !(await otherApps.canOpen('momo://').catch(() => false))) {
    throw { code: 'noMoMopayAPP' };
  }
  if (!payerStore.dispatch.payer.isHere()) return undefined;
  // PayPal's money moves only once the payer is back.
  if (way === 'paypal') await host.openUrl(address);
  else await leave(payment.orderNo, () => (way === 'card' ? host.openUrl(address) : otherApps.open(address)));
  return way === 'momo' ? 'wallet' : 'page';
}

/** From here on money may move, whether the payer comes back or not; but not where nothing has opened. */
async function leave(orderNo: string, open: () => Promise<unknown>) {
  const before = await doubts.of(orderNo);
  await doubts.keep(orderNo, before ?? 'begun');
  try {
    await open();
  } catch (failure) {
    await doubts.keep(orderNo, before);
    throw failure;
  }
}

async function payerAddress(
  { orderNo, payAppId, itemName, returnTo, cancelTo }: Payment,
  payTypeVersion?: string | false,
) {
  const request = {
    orderNo,
    payAppId,
    itemName,
    returnUrl: returnLink(returnTo),
    cancelUrl: returnLink(cancelTo),
    payTypeVersion,
  };
  for (let attempt = 1; attempt <= pageTries; attempt++) {
    const reply = await paymentApi.createPayment(request);
    if (reply?.html) return reply.html;
  }
  throw { code: 'getHtmlFail' };
}
