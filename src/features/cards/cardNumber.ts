import { westernDigits } from '../../core/language/digits';

import type { Brand } from './brands';

interface Kind {
  starts: RegExp;
  brand?: Brand;
  /** How many digits its numbers have. */
  least?: number;
  most?: number;
  /** How many of them stand together on the card. */
  groups?: number[];
  codeLength?: number;
}

/** The first that fits counts. */
const kinds: Kind[] = [
  { starts: /^4/, brand: 'Visa' },
  { starts: /^5/, brand: 'Master' },
  { starts: /^3[47]/, brand: 'Amex', least: 15, most: 15, groups: [4, 6, 5], codeLength: 4 },
  { starts: /^62/, brand: 'Unionpay', most: 19, groups: [4, 4, 4, 4, 3] },
  { starts: /^6/, brand: 'Discover' },
  { starts: /^35/, brand: 'JCB' },
  { starts: /^3[089]/, brand: 'DinersClub' },
  { starts: /^36/, brand: 'DinersClub', least: 14, most: 14, groups: [4, 6, 4] },
];

/** What can be told of a card from what has been typed, pasted or filled in of its number. */
export function readCardNumber(text: string) {
  const typed = westernDigits(text).replace(/\D/g, '');
  const kind = kinds.find(({ starts }) => starts.test(typed));
  const { brand, least = 16, most = 16, groups = [4, 4, 4, 4], codeLength = 3 } = kind ?? {};
  const digits = typed.slice(0, most);
  const isRight = digits.length >= least && addsUp(digits);
  const isWrong = digits.length === most && !isRight;
  return { text: inGroups(digits, groups), brand: isWrong ? undefined : brand, codeLength, isRight, isWrong };
}

function inGroups(digits: string, groups: number[]) {
  const ends = groups.map((_, index) => groups.slice(0, index + 1).reduce((sum, length) => sum + length));
  return ends
    .map((end, index) => digits.slice(end - groups[index], end))
    .filter(Boolean)
    .join(' ');
}

/** The last digit of every number is chosen so that a slip in one of them shows. */
function addsUp(digits: string) {
  const values = [...digits].reverse().map((digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return value > 9 ? value - 9 : value;
  });
  return values.reduce((sum, value) => sum + value, 0) % 10 === 0;
}
