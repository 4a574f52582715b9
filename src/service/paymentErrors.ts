import { LostConnection } from '../core/cloud/exchange';
import { replyCodeOf } from '../core/cloud/replyCodes';
import type { PlainText } from './texts';

/** A refused order or payment, or a text where no answer came. */
export type PaymentError = { code?: unknown; data?: unknown } | string;

export interface PaymentNotice {
  /** A dialog waits for its button, a toast goes by itself. */
  as: 'dialog' | 'toast';
  text: PlainText;
  /** The orders that the user is led to, by the dialog's button or at once. */
  leadsTo?: 'unpaid' | 'all';
}

const dialog = (text: PlainText): PaymentNotice => ({ as: 'dialog', text });
const toast = (text: PlainText): PaymentNotice => ({ as: 'toast', text });

const openOrder: PaymentNotice = { ...dialog('good.unclosedOrder'), leadsTo: 'unpaid' };

/** Why a bank refused the card. These codes come as numbers and as texts. */
const cardRefusals = [50001, 50002, 50003, 50004, 50005, 50006, 50007, 50008, 50009, 50010] as const;

/** What the user is told whose phone lacks the app that they pay with. */
const missingWallets = { noMoMopayAPP: toast('momopay.uninstall') };

export type MissingWallet = keyof typeof missingWallets;

/** What the user is told, by the cloud's numbers and the payment's own words. */
const notices = new Map<unknown, PaymentNotice | undefined>([
  ...cardRefusals.flatMap((code) => {
    const notice = dialog(`error.Failcode${code}`);
    return [[code, notice] as const, [String(code), notice] as const];
  }),
  ['repay', dialog('response.error.13409')],
  [13403, openOrder],
  [13404, openOrder],
  [13405, dialog('good.expireGood')],
  [13408, { ...toast('response.error.13408'), leadsTo: 'all' }],
  [13409, dialog('response.error.13409')],
  [13503, dialog('cloudStorageDetail.freeStrategy.alreadyUsed')],
  [13529, dialog('good.autoRenewInfo')],
  [12101, toast('response.error.12101')],
  ...Object.entries(missingWallets),
  // Whoever gives this has told the user already.
  ['no momopay APP', undefined],
]);

export function paymentNoticeOf(error: PaymentError): PaymentNotice | undefined {
  const code = typeof error === 'string' ? undefined : error.code;
  return notices.has(code)
    ? notices.get(code)
    : toast(error instanceof LostConnection ? 'error.offline' : 'error.operateFail');
}

/** The order that stands in the way of a new one. */
export function orderNoOf(error: PaymentError): string | undefined {
  const { orderNo } = ((typeof error === 'object' && error.data) || {}) as { orderNo?: string };
  return orderNo;
}

/** By these the cloud asks to come again later. */
const tooOften = [12101, 13400];

/** The cloud has said no. */
export function isRefusal(error: unknown) {
  const code = replyCodeOf(error);
  return code !== undefined && !tooOften.includes(code);
}
