const written = /^([1-9]\d{0,2}(?:[.,]\d{2,3})*[.,]\d{3}|\d+)(?:([.,])(\d+))?$/;
const withThousandths = /^(\d[\d.,]*)([.,])(\d{3})$/;

/** How many decimals an amount has where these are not two, by the sign or the name of its currency. */
const decimals: Readonly<Record<string, number | undefined>> = {
  ...{ '₫': 0, đ: 0, VND: 0, JPY: 0, '₩': 0, KRW: 0 },
  ...{ KD: 3, KWD: 3, BD: 3, BHD: 3, OMR: 3 },
};

/** The units, the point and the cents of an amount: three digits after a point are thousands, but not of dinars. */
function partsOf(told: unknown, currency: string) {
  const text = String(told ?? '').replace(/\s/g, '');
  return (decimals[currency] === 3 && withThousandths.exec(text)) || written.exec(text) || [];
}

/** Reads an amount of money: "9.99", "1,299.50" or "1.299.000". Nothing where nobody can tell what is meant. */
export function amountOf(told: unknown, currency = ''): number | undefined {
  if (typeof told === 'number') return told >= 0 ? told : undefined;
  const [, units, , cents = '0'] = partsOf(told, currency);
  return units ? Number(`${units.replace(/\D/g, '')}.${cents}`) : undefined;
}

/** Writes an amount that was worked out, in the form of the one that it came from. */
export function writeAmount(amount: number, { symbol, like }: { symbol: string; like: number | string }) {
  const [, form = '', point] = partsOf(like, symbol);
  const [comma = ''] = /[.,]/.exec(form) ?? [];
  const [units, cents] = amount.toFixed(decimals[symbol] ?? 2).split('.');
  const grouped = units.replace(/\B(?=(\d{3})+$)/g, comma);
  // Whole prices stay whole where they can.
  if (!cents || (!point && Number(cents) === 0)) return grouped;
  return grouped + (point ?? (comma === '.' ? ',' : '.')) + cents;
}

/** An amount with its currency, which some clouds leave out: "$9.99". */
export const money = (symbol: string | undefined, amount: number | string) => `${symbol ?? ''}${amount}`;
