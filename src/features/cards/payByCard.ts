import { requireField } from '../../core/cloud/requireField';
import { beginPayment } from '../payment/beginPayment';
import { doubts } from '../payment/doubts';
import type { VasOrder } from '../payment/order';
import { paymentApi } from '../payment/paymentApi';
import { payWays } from '../payment/payWays';
import { unpaidOrder } from '../payment/unpaidOrder';
import { askBank, bankKey, type CardForBank } from './askBank';
import type { BankAnswer } from './bankAnswer';

/** What has become of a press so far. */
export interface BankRequest {
  /** The user has turned back: what the bank has not been asked yet, it must not be asked any more. */
  isOver: boolean;
  /** The order for which money may move from now on. */
  charged?: VasOrder;
}

/** Pays an order by card, and tells what the bank says; nothing where it was not asked. */
export async function payByCard(
  orderNo: string,
  card: CardForBank,
  request: BankRequest,
): Promise<BankAnswer | undefined> {
  const order = await unpaidOrder(orderNo);
  const apiKey = await bankKey();
  const secret = requireField(
    await paymentApi.getPayCS({ orderNo, payAppId: payWays.card.payAppId }),
    'clientSecret',
  );
  // Whoever comes from the payment centre has been asked before they went there.
  if (request.isOver || !(await beginPayment(orderNo))) return undefined;
  // What the payer began by going to the payment centre is this very payment.
  await doubts.settle(orderNo);
  const before = await doubts.of(orderNo);
  await doubts.keep(orderNo, 'claimed');
  const nothingMoved = () => doubts.takeBack(orderNo, 'claimed', before);
  if (request.isOver) {
    await nothingMoved();
    return undefined;
  }
  request.charged = order;
  const answer = await askBank(apiKey, secret, card);
  if (answer.is === 'refused') await nothingMoved();
  if (answer.is === 'done' || answer.is === 'doneBefore') await doubts.keep(orderNo, 'confirmed');
  return answer;
}

/** Makes a card known to the bank for the payments of a subscription. */
export async function setUpCard(orderNo: string, card: CardForBank, request: BankRequest) {
  const apiKey = await bankKey();
  const secret = requireField(await paymentApi.getSaveCS({ orderNo }), 'clientSecret');
  return request.isOver ? undefined : askBank(apiKey, secret, card);
}
