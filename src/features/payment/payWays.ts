import type { PictureName } from '../../pictures/names';
import type { MissingWallet } from '../../service/paymentErrors';
import type { useTexts } from '../../service/texts';
import type { PayerApproval } from './orderCalls';
import { paymentApi } from './paymentApi';

/**
 * All that sets a way to pay apart; nothing else asks which one it is. A new one is one more record in `payWays`. It also
 * needs its texts, its logo on the picture host, and the page or app that it leads to in `standin/cloud/payments/`. The
 * scheme of an app must be declared by the host (`docs/host-app.md`): otherwise phones call it missing.
 */
interface PayWay {
  /** The cloud's number for it. */
  payAppId: string;
  /** Whether it is offered in a country: the cloud names them all everywhere. */
  isFor: (country: string) => boolean;

  /** Its button. */
  name: (t: ReturnType<typeof useTexts>) => string;
  logo: { picture: PictureName; replacesName: boolean } | undefined;
  border: string;

  /** What it calls a purchase without a name, and whether it has room for the level of a protection plan. */
  unnamed: string;
  tellsLevel: boolean;
  /** What the cloud is told of its version, if it has any. */
  version: string | undefined;
  /** Our own page for cards, one of its maker, or an app, from which payers may come back without a link. */
  leadsTo: { place: 'payCentre' | 'page' } | { place: 'wallet'; scheme: string; missing: MissingWallet };

  /**
   * When money may move. With this, only once it has told the cloud what the payer has approved; without, from the moment
   * that they leave, so that they are asked before they pay once more.
   */
  approve: Approve | undefined;
  /**
   * What a payer says by coming back through a link that names the order: that they have paid, or its `result`. It proves
   * nothing, but until the cloud knows more, nobody who may have paid is told that it failed.
   */
  linkSays: 'paid' | 'result' | 'nothing';
  /** How often the cloud is asked for the result, a second apart, within the 30 seconds of `paymentResult.ts`. */
  tries: number;

  /** What the host's analytics call the choice of it, if they hear of that. */
  choiceEvent: string | undefined;
}

export type Approve = (approval: PayerApproval) => Promise<unknown>;

export const payWays = {
  paypal: {
    payAppId: '1',
    isFor: (country) => country !== 'vn',
    name: () => 'PayPal',
    logo: { picture: 'paypalIcon', replacesName: true },
    border: '#12306b',
    unnamed: 'paypal',
    tellsLevel: false,
    version: 'paypal_v2',
    leadsTo: { place: 'page' },
    approve: ({ orderNo, ...approval }) =>
      paymentApi.confirmPaypal({ orderNo, payAppId: '1', ...approval, payTypeVersion: 'paypal_v2' }),
    linkSays: 'nothing',
    tries: 14,
    choiceEvent: 'v_paymethod_paypal_click',
  },
  card: {
    payAppId: '2',
    isFor: () => true,
    name: (t) => t('creditCardPay.label'),
    logo: undefined,
    border: '#b5d0f5',
    unnamed: 'stripe',
    tellsLevel: false,
    version: undefined,
    leadsTo: { place: 'payCentre' },
    approve: undefined,
    linkSays: 'result',
    tries: 10,
    choiceEvent: 'v_paymethod_credit_click',
  },
  momo: {
    payAppId: '4',
    isFor: (country) => country === 'vn',
    name: (t) => t('momopay.buyenter'),
    logo: { picture: 'momopay', replacesName: false },
    border: '#12306b',
    unnamed: 'momopay',
    tellsLevel: true,
    version: undefined,
    leadsTo: { place: 'wallet', scheme: 'momo://', missing: 'noMoMopayAPP' },
    approve: undefined,
    linkSays: 'paid',
    tries: 14,
    choiceEvent: undefined,
  },
} satisfies Record<string, PayWay>;

/** The cloud sends some of its numbers as texts. It may offer a way that the app does not know yet. */
export function payWayOf(payAppId: string | number | undefined): PayWay | undefined {
  return Object.values<PayWay>(payWays).find((way) => way.payAppId === String(payAppId));
}

/** A way to pay as the cloud offers it. */
export interface PayType {
  payAppId: string;
  sort: number;
  /** What the bank's page is opened with; only the card has one. */
  apiKey?: string;
}

/** What a user may pay with. */
export function payTypesFor(country = '', offered: readonly OfferedPayType[] = []): PayType[] {
  return offered
    .filter(({ payAppId }) => payWayOf(payAppId)?.isFor(country.toLowerCase()) ?? true)
    .map((type) => ({ ...type, payAppId: String(type.payAppId) }))
    .sort((one, other) => one.sort - other.sort);
}

export type OfferedPayType = Omit<PayType, 'payAppId'> & { payAppId: string | number };
