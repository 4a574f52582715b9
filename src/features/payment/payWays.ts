type PayWay = 'paypal' | 'card' | 'momo';

/** The ways to pay as the cloud numbers them; it sends some of them as numbers and some as texts. */
const ways: Record<string, PayWay | undefined> = { 1: 'paypal', 2: 'card', 4: 'momo' };

export function payWayOf(payAppId: string | number | undefined) {
  return ways[String(payAppId)];
}

export interface PayType {
  payAppId: string;
  sort: number;
  /** What the bank's page is opened with; only the card has one. */
  apiKey?: string;
}

/** What a user may pay with: MoMo only in Vietnam, and PayPal everywhere else. */
export function payTypesFor(country: string | undefined, offered: readonly OfferedPayType[] = []): PayType[] {
  const hidden = country?.toLowerCase() === 'vn' ? 'paypal' : 'momo';
  return offered
    .filter(({ payAppId }) => payWayOf(payAppId) !== hidden)
    .map((type) => ({ ...type, payAppId: String(type.payAppId) }))
    .sort((one, other) => one.sort - other.sort);
}

export type OfferedPayType = Omit<PayType, 'payAppId'> & { payAppId: string | number };
