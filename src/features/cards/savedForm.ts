import type { CardChange, CardHolder, SavedCard } from '../payment/cardCalls';
import { type CardForm, emptyForm } from './cardForm';
import { expiryParts, expiryText } from './expiry';

/** A saved card as it stands in the form. Nobody knows its number and its code. */
export function formOf(card: SavedCard & CardHolder): CardForm {
  const names = ['fullName', 'email', 'line1', 'line2', 'city', 'state', 'postalCode', 'country'] as const;
  const known = Object.fromEntries(names.map((name) => [name, card[name] ?? '']));
  return { ...emptyForm, ...known, expiry: expiryText(card) };
}

/** What the cloud is told of it. Its digits stay as they are. */
export function changesTo(form: CardForm, ownCountry: string): Omit<CardChange, 'id'> {
  const { expiry, email, fullName, line1, line2, city, country, postalCode, state } = form;
  return {
    payWay: null,
    ...expiryParts(expiry),
    email: email.trim(),
    fullName: fullName.trim(),
    line1,
    line2,
    city,
    country: country || ownCountry,
    postalCode,
    state,
  };
}
