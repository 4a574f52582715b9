export interface Holder {
  fullName: string;
  email: string;
  line1: string;
  line2: string;
  city: string;
  state: string;
  postalCode: string;
  country: string;
}

/** What is known of a card without its number and its code. */
export interface BankCard extends Holder {
  paymentMethodId: string;
  /** The last digits. */
  payWay: string;
  cardBrand: string;
  expYear: string;
  expMonth: string;
}

const sam: Holder = {
  fullName: 'Sam Standin',
  email: 'sam@standin.test',
  line1: '1 Harbour Road',
  line2: '',
  city: 'Bristol',
  state: '',
  postalCode: 'BS1 4QA',
  country: 'GB',
};

export const firstCards = (): BankCard[] => {
  const year = new Date().getFullYear();
  return [
    card('4242', 'visa', '3', year + 1, sam),
    card('1881', 'mastercard', '11', year + 2, sam),
    card('0005', 'amex', '12', year + 4, { ...sam, fullName: 'Ann Standin', country: 'us' }),
  ];
};

/** When a card ends that is good today, as people type it. */
export const goodExpiry = () => `12/${new Date().getFullYear() + 3}`;

const card = (payWay: string, cardBrand: string, expMonth: string, year: number, holder: Holder) => ({
  ...holder,
  paymentMethodId: `pm_${payWay}`,
  payWay,
  cardBrand,
  expMonth,
  expYear: String(year),
});
