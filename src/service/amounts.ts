/** Reads an amount of money, which the cloud tells as a number or its text. Nothing where it is neither. */
export function amountOf(told: unknown): number | undefined {
  const amount = typeof told === 'string' && told.trim() ? Number(told) : told;
  return typeof amount === 'number' && amount >= 0 ? amount : undefined;
}

/** Nobody can agree to a price that they can't read. */
export const isReadable = (price: unknown) => /\d/.test(String(price));

const withoutCents = ['₫', 'đ', 'VND'];

/** Writes an amount that was worked out, in the form of the one that it came from. */
export function writeAmount(amount: number, { symbol, like }: { symbol: string; like: number | string }) {
  const [, cents = ''] = String(like).split('.');
  const written = amount.toFixed(withoutCents.includes(symbol) ? 0 : Math.max(cents.length, 2));
  return cents ? written : written.replace(/\.0+$/, '');
}

/** An amount with its currency, which some clouds leave out: "$9.99". */
export const money = (symbol: string | undefined, amount: number | string) => `${symbol ?? ''}${amount}`;
