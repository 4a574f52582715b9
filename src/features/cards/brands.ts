import { leftToRight } from '../../core/language/leftToRight';

/** By the names of their pictures: the bank's code for each, and what its cards are called. */
export const brands = {
  Visa: { code: 'visa', name: 'Visa' },
  Master: { code: 'mastercard', name: 'Mastercard' },
  Amex: { code: 'amex', name: 'American Express' },
  Discover: { code: 'discover', name: 'Discover' },
  CartesBancaires: { code: 'cartes_bancaires', name: 'Cartes Bancaires' },
  DinersClub: { code: 'diners', name: 'Diners Club' },
  JCB: { code: 'jcb', name: 'JCB' },
  Unionpay: { code: 'unionpay', name: 'UnionPay' },
};

export type Brand = keyof typeof brands;

export const allBrands = Object.keys(brands) as Brand[];

/** What is seen of a saved card. A brand that the app does not know yet is called as the bank calls it. */
export function nameOf({ cardBrand = '', payWay }: { cardBrand?: string; payWay?: string }) {
  const brand = allBrands.find((each) => brands[each].code === cardBrand.toLowerCase());
  return {
    brand,
    name: brand ? brands[brand].name : cardBrand,
    number: payWay && leftToRight(`**** **** **** ${payWay}`),
  };
}
