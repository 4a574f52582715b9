import { westernDigits } from '../../core/language/digits';
import type { SavedCard } from '../payment/cardCalls';

/** How an expiry stands in its field, as "MM/YY", while it is typed, and after it was pasted or filled in. */
export function typedExpiry(text: string, before = '') {
  const typed = westernDigits(text);
  // With the first digit of the year goes the slash, which would come back with every other key.
  if (isCutFrom(before, typed)) return typed.replace(/^(\d\d)\/$/, '$1');
  const digits = typed.replace(/\D/g, '');
  const monthHasOneDigit = /^(\d\D|[2-9]|1[3-9])/.test(typed);
  const whole = monthHasOneDigit ? `0${digits}` : digits;
  if (whole.startsWith('00')) return '0';
  if (whole.length < 2) return whole;
  const year = whole.slice(2);
  return `${whole.slice(0, 2)}/${year.length === 4 ? year.slice(2) : year.slice(0, 2)}`;
}

/** Whether somebody has deleted something, rather than put another text in its place. */
function isCutFrom(before: string, text: string) {
  let same = 0;
  while (same < text.length && text[same] === before[same]) same++;
  return text.length < before.length && before.endsWith(text.slice(same));
}

/** A card can be used until the end of its month. */
export function isValidExpiry(expiry: string, now = new Date()) {
  if (!/^(0[1-9]|1[0-2])\/\d\d$/.test(expiry)) return false;
  const { expYear, expMonth } = expiryParts(expiry);
  return Number(expYear) * 12 + Number(expMonth) > now.getFullYear() * 12 + now.getMonth();
}

export function expiryParts(expiry: string) {
  const [expMonth, year] = expiry.split('/');
  return { expYear: `20${year}`, expMonth };
}

/** When a saved card expires; empty where that isn't known. */
export const expiryText = ({ expYear, expMonth }: Pick<SavedCard, 'expYear' | 'expMonth'>) =>
  expYear && expMonth ? `${String(Number(expMonth)).padStart(2, '0')}/${String(expYear).slice(-2)}` : '';
