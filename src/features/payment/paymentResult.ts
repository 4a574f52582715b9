import { withTimeLimit } from '../../core/shell/withTimeLimit';

/**
 * What can be said of a payment: `paid` and delivered; `delivering`, which is paid too; `unpaid`; or `unknown`, when
 * the cloud could not be asked.
 */
export type PaymentResult = 'paid' | 'delivering' | 'unpaid' | 'unknown';

export interface PaymentStatus {
  /** 1 once the payment is confirmed. */
  checkStatus?: number | string;
  /** 1 once the order is delivered. */
  shipStatus?: number | string;
}

/** How long somebody waits for the cloud's word, in ms, and what its last answer may take of that or beyond. */
const patience = 30_000;
const lastAnswer = 3000;

/**
 * Asks until the order is delivered, a second apart, as long as somebody wants to know. A call that fails is one try and
 * no answer: money may have moved all the same.
 */
export async function awaitResult(
  ask: () => Promise<PaymentStatus | undefined>,
  tries: number,
  isWanted = () => true,
): Promise<PaymentResult> {
  const end = Date.now() + patience;
  let confirmed = false;
  for (let left = tries - 1; isWanted(); left--) {
    const timeLimit = Math.max(end - Date.now(), lastAnswer);
    const answer = await withTimeLimit(timeLimit, ask()).catch(() => undefined);
    const status = answer?.checkStatus === undefined ? undefined : answer;
    if (Number(answer?.shipStatus) === 1) return 'paid';
    const confirms = Number(status?.checkStatus) === 1;
    confirmed ||= confirms;
    if (left <= 0 || Date.now() >= end) {
      if (status) return confirms ? 'delivering' : 'unpaid';
      return confirmed ? 'delivering' : 'unknown';
    }
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  return 'unknown';
}
