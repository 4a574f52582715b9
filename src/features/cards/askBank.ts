import { host } from '../../core/bridge/operations';
import { encodeJson } from '../../core/cloud/base64';
import type { CardSecret } from '../payment/cardCalls';
import { payerStore } from '../payment/payer';
import { payWays } from '../payment/payWays';
import { answerIn, answerInFailure, type BankAnswer } from './bankAnswer';
import type { NewCard } from './cardForm';

/** A saved card, by the name that the bank has for it, or what was typed of a new one, which goes to the host alone. */
export type CardForBank = { paymentMethodId: string } | NewCard;

/** By which the bank knows the app. */
export async function bankKey() {
  const payTypes = await payerStore.dispatch.payer.payTypes();
  const { apiKey } = payTypes.find(({ payAppId }) => payAppId === payWays.card.payAppId) ?? {};
  if (!apiKey) throw { code: 'notSupportPayType' };
  return apiKey;
}

/** Lets the payer's bank decide, for as long as that takes. */
export async function askBank(
  apiKey: string,
  { clientSecret, payDetail }: CardSecret,
  card: CardForBank,
): Promise<BankAnswer> {
  const payInfo = encodeJson({
    apiKey,
    clientSecret,
    clientSecretType: payDetail || 'setupIntent',
    ...card,
  });
  const known = 'paymentMethodId' in card ? card.paymentMethodId : undefined;
  return host.stripePay(payInfo).then((reply) => answerIn(reply ?? {}, known), answerInFailure);
}
