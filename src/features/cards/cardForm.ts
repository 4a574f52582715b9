import { asSeen } from '../../core/language/asSeen';
import { westernDigits } from '../../core/language/digits';
import type { PlainText } from '../../service/texts';
import type { CardChange, CardHolder, SavedCard } from '../payment/cardCalls';
import { readCardNumber } from './cardNumber';
import { expiryParts, expiryText, isValidExpiry, typedExpiry } from './expiry';

export const emptyForm = {
  number: '',
  expiry: '',
  code: '',
  fullName: '',
  email: '',
  line1: '',
  line2: '',
  city: '',
  state: '',
  postalCode: '',
  /** Where nothing is chosen it is the user's own. */
  country: '',
};

export type CardForm = typeof emptyForm;
export type FieldName = keyof CardForm;

/** How a text stands in a field, whether it was typed, pasted or filled in by the phone. */
export function filledIn(form: CardForm, name: FieldName, text: string) {
  switch (name) {
    case 'number':
      return readCardNumber(text).text;
    case 'expiry':
      return typedExpiry(text, form.expiry);
    case 'code':
      // A phone may fill it in before the number, which tells how long it is.
      return westernDigits(text)
        .replace(/\D/g, '')
        .slice(0, form.number ? readCardNumber(form.number).codeLength : 4);
    case 'email':
      return asSeen(text);
    default:
      return text;
  }
}

export interface Needs {
  /** The card is new: of a saved one nobody knows the number and the code. */
  number: boolean;
  address: boolean;
}

/** What is missing or wrong, in words, by field. */
export function problemsIn(form: CardForm, needs: Needs): { [Name in FieldName]?: PlainText } {
  const { isRight, codeLength } = readCardNumber(form.number);
  return {
    ...(needs.number && !isRight && { number: 'error.Failcode50006' }),
    ...(!isValidExpiry(form.expiry) && { expiry: 'creditCardPay.wrongExpiry' }),
    ...(needs.number && form.code.length !== codeLength && { code: 'creditCardPay.wrongCode' }),
    ...(!form.fullName.trim() && { fullName: 'creditCardPay.missing' }),
    ...(!/^[^\s@]+@[^\s@]+\.[^\s@.]{2,}$/.test(form.email.trim()) && { email: 'creditCardPay.wrongEmail' }),
    ...(needs.address && !form.postalCode.trim() && { postalCode: 'creditCardPay.missing' }),
  };
}

/** Whether a field shows what is wrong with it while it is still typed in: no further key would mend it. */
export const isFull = (form: CardForm, name: FieldName) =>
  (name === 'number' && readCardNumber(form.number).isWrong) ||
  (name === 'expiry' && form.expiry.length === 5);

/** A saved card as it stands in the form. Nobody knows its number and its code. */
export function formOf(card: SavedCard & CardHolder): CardForm {
  const names = ['fullName', 'email', 'line1', 'line2', 'city', 'state', 'postalCode', 'country'] as const;
  const known = Object.fromEntries(names.map((name) => [name, card[name] ?? '']));
  return { ...emptyForm, ...known, expiry: expiryText(card) };
}

/** What the cloud is told of a saved card. Its digits stay as they are. */
export function changesTo(
  { number, code, expiry, ...holder }: CardForm,
  ownCountry: string,
): Omit<CardChange, 'id'> {
  return {
    payWay: null,
    ...expiryParts(expiry),
    ...holder,
    email: holder.email.trim(),
    fullName: holder.fullName.trim(),
    country: holder.country || ownCountry,
  };
}

/** What the bank hears of a new card. */
export function newCardOf(form: CardForm, ownCountry: string) {
  const { number, expiry, code, fullName, email, line1, line2, state, city, postalCode, country } = form;
  return {
    cardNo: number,
    ...expiryParts(expiry),
    cvc: code,
    name: fullName.trim(),
    email: email.trim(),
    // The host reads the country under this name.
    address: { line1, line2, state, city, counrty: country || ownCountry, postalCode },
  };
}

export type NewCard = ReturnType<typeof newCardOf>;
