import { asSeen } from '../../core/language/asSeen';
import { westernDigits } from '../../core/language/digits';

export type AccountType = 'phone' | 'email';

/** Where an account may be a phone number, in the order in which they are offered. */
export const areas = [
  { code: '855', name: 'Cambodia' },
  { code: '84', name: 'Việt Nam' },
  { code: '966', name: 'المملكة العربية السعودية' },
  { code: '66', name: 'ราชอาณาจักรไทย' },
];

export const areaName = (code: string) => areas.find((area) => area.code === code)?.name ?? '';

const keycaps = /[#-9]\uFE0F?\u20E3/g;
const pictographs =
  /[\u{10000}-\u{10FFFF}\u00A9\u00AE\u203C\u2049\u2122\u2139\u2190-\u21FF\u231A\u231B\u2328\u23CF\u23E9-\u23F3\u23F8-\u23FA\u24C2\u25AA\u25AB\u25B6\u25C0\u25FB-\u25FE\u2600-\u27BF\u2934\u2935\u2B05-\u2B07\u2B1B\u2B1C\u2B50\u2B55\u3030\u303D\u3297\u3299]\uFE0F?/gu;
const never = /["\\&={}?%]/g;
/** What people write between the digits of a number. */
const between = /[\s.'()[\]\u2010-\u2015-]/g;

/**
 * What remains of a typed or pasted text when everything is gone that no account holds, with its digits as the cloud
 * reads them. A phone number may name its area.
 */
export function readAccount(type: AccountType, text: string): { account: string; areaCode?: string } {
  const account = [keycaps, pictographs, never]
    .reduce((rest, strange) => rest.replace(strange, ''), asSeen(westernDigits(text)))
    .trim();
  // No area's code begins with 0: a plus sign before it says nothing.
  const number = account.replace(between, '').replace(/^\+(?=0|$)/, '');
  // What can be no number stays whole: the user may have meant an address.
  if (type === 'email' || !/^\+?\d*$/.test(number)) return { account };
  const area = areas.find(({ code }) => number.startsWith(`+${code}`));
  return area ? { account: number.slice(1 + area.code.length), areaCode: area.code } : { account: number };
}

const forms: Record<AccountType, RegExp> = {
  phone: /^[0-9]+$/,
  // Deliberately found anywhere in the text: the cloud decides, this only catches slips.
  email: /\w[-\w.+]*@([A-Za-z0-9-]+\.)+[A-Za-z]{2,14}/,
};

export const looksLikeAccount = (type: AccountType, account: string) => forms[type].test(account);

export interface Account {
  account: string;
  accountType: AccountType;
  areaCode: string;
}

/** An account as its owner would write it. */
export const accountText = ({ account, accountType, areaCode }: Account) =>
  accountType === 'phone' ? `+${areaCode} ${account}` : account;

/** The same for who looks over the user's shoulder: enough of it to see a slip. */
export const maskedText = (who: Account) =>
  accountText({ ...who, account: masks[who.accountType](who.account) });

const masks: Record<AccountType, (account: string) => string> = {
  phone: (number) => number.replace(/^(\d{3})\d{4}(?=\d)/, '$1****'),
  email: (address) => {
    const [name] = address.split('@');
    return `${name.slice(0, name.length > 4 ? 3 : 1)}****${address.slice(address.lastIndexOf('@'))}`;
  },
};
