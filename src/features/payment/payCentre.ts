import { pageQuery } from '../../service/pageQuery';

/** One of the two addresses of the payment centre. Each reads its query in a form of its own. */
export interface PayCentre {
  folder: string;
  /** It reads no "#" at all. The one for plans reads it escaped, and is also told which module sends the user. */
  servesAll: boolean;
}

/** Where the orders of all services are paid, and where only protection plans are. */
export const payCentres = {
  orders: { folder: 'h5-oas-oversea-payment', servesAll: true },
  plans: { folder: 'quvoProtectBuy', servesAll: false },
};

export function payCentrePath({ folder, servesAll }: PayCentre, values: object) {
  const query = pageQuery(values, servesAll ? withoutHashes : undefined);
  return `${folder}/payCenter/index.html?${query}`;
}

export const withoutHashes = (text: string) => text.replaceAll('#', '');
