/** What cards are called, by the names of their pictures. */
export const brandNames = {
  Visa: 'Visa',
  Master: 'Mastercard',
  Amex: 'American Express',
  Discover: 'Discover',
  CartesBancaires: 'Cartes Bancaires',
  DinersClub: 'Diners Club',
  JCB: 'JCB',
  Unionpay: 'UnionPay',
};

export type Brand = keyof typeof brandNames;

const byCode: Record<string, Brand | undefined> = {
  visa: 'Visa',
  mastercard: 'Master',
  amex: 'Amex',
  discover: 'Discover',
  cartes_bancaires: 'CartesBancaires',
  diners: 'DinersClub',
  jcb: 'JCB',
  unionpay: 'Unionpay',
};

/** The brand of a saved card, as the bank's code names it. */
export const brandOf = (code = '') => byCode[code.toLowerCase()];

/** A brand that the app does not know yet is called as the bank calls it. */
export function brandName(code = '') {
  const brand = brandOf(code);
  return brand ? brandNames[brand] : code;
}
