const written = /^([1-9]\d{0,2}(?:[.,]\d{2,3})*[.,]\d{3}|\d+)(?:[.,](\d+))?$/;

/** Reads an amount of money: "9.99", "1,299.50" or "1.299.000". Nothing where nobody can tell what is meant. */
export function amountOf(told: unknown): number | undefined {
  if (typeof told === 'number') return told >= 0 ? told : undefined;
  const [, units, cents = '0'] = written.exec(String(told ?? '').replace(/\s/g, '')) ?? [];
  return units ? Number(`${units.replace(/\D/g, '')}.${cents}`) : undefined;
}

const withoutCents = ['₫', 'đ', 'VND'];

/** Writes an amount that was worked out, in the form of the one that it came from. */
export function writeAmount(amount: number, { symbol, like }: { symbol: string; like: number | string }) {
  const form = typeof like === 'string' ? like : '';
  const [comma, point] = /\.\d{3}(?!\d)|,\d{1,2}$/.test(form) ? '.,' : ',.';
  const [units, cents] = amount.toFixed(withoutCents.includes(symbol) ? 0 : 2).split('.');
  const grouped = /[.,]\d{3}(?!\d)/.test(form) ? units.replace(/\B(?=(\d{3})+$)/g, comma) : units;
  return cents ? grouped + point + cents : grouped;
}

/** An amount with its currency, which some clouds leave out: "$9.99". */
export const money = (symbol: string | undefined, amount: number | string) => `${symbol ?? ''}${amount}`;
