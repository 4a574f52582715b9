import { Linking } from 'react-native';
import { host } from '../../core/bridge/operations';
import { beginPayment } from './beginPayment';
import { doubts, isMeant } from './doubts';
import type { VasOrder } from './order';
import { rememberOrder } from './orderMemory';
import { type PayCentre, payCentrePath } from './payCentre';
import { payerStore } from './payer';
import { paymentApi } from './paymentApi';
import { payWayOf } from './payWays';
import { type Destination, returnLink } from './returnLink';
import { unpaidOrder } from './unpaidOrder';

/** Everything about a payment that others need to know. It is handed over whole, and nothing of it is looked up later. */
export interface Payment {
  orderNo: string;
  payAppId: string;
  /** The service's goods type. */
  chargeType: string;
  /** What the payer's page calls the purchase. */
  itemName: string;
  /** Where the payer comes back to. */
  returnTo: Destination;
  cancelTo: Destination;
  /** Where cards are charged, and what is told there, in this order. */
  centre: PayCentre;
  centreValues: object;
  /** What the cloud is told of the version of a payment that has none. */
  withoutVersion?: false;
}

/**
 * What a result screen hears of a payment where no link leads to it: the same, and the order under both of its names. No
 * value is left out, so that none of an earlier payment shines through.
 */
export function resultParams({ orderNo, returnTo }: Payment) {
  return { orderNo, ...returnTo.values };
}

/** Where the payer has been sent. The wallet may let them come back on their own. */
export type PayerAt = 'page' | 'wallet';

/** The cloud may need a moment until it has a payer's page. */
const pageTries = 10;

/**
 * Sends the payer to where the order is paid, and tells where that is; nothing where they would rather wait for the
 * answer to an earlier payment, or have gone elsewhere. Fails with what the payment error dialog explains. `report` tells
 * analytics of the choice, before the payer leaves.
 */
export async function sendPayer(
  payment: Payment,
  report: (order: VasOrder) => void,
): Promise<PayerAt | undefined> {
  const { orderNo, payAppId, chargeType, centre, centreValues } = payment;
  const way = payWayOf(payAppId);
  if (!way) throw { code: 'notSupportPayType' };
  if (!(await isMeant(orderNo))) return undefined;
  report(await unpaidOrder(orderNo));
  await rememberOrder(chargeType, { orderNo, payAppId });
  const { leadsTo, version, approve } = way;
  const address =
    leadsTo.place === 'payCentre'
      ? await payerStore.dispatch.payer.pageAt(payCentrePath(centre, centreValues))
      : await payerAddress(payment, version ?? payment.withoutVersion);
  const wallet = leadsTo.place === 'wallet' ? leadsTo : undefined;
  if (wallet && !(await Linking.canOpenURL(wallet.scheme).catch(() => false))) {
    throw { code: wallet.missing };
  }
  if (!payerStore.dispatch.payer.isHere() || !(await beginPayment(orderNo))) return undefined;
  const open = () => (wallet ? Linking.openURL(address) : host.openUrl(address));
  // What is still to be approved moves no money before the payer is back.
  if (approve) await open();
  else await leave(orderNo, open);
  return wallet ? 'wallet' : 'page';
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
