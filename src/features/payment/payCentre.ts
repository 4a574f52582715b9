import { pageQuery } from '../../service/pageQuery';

/** The payment centre's page in the form that one of its two addresses reads. */
export interface PayCentre {
  folder: 'h5-oas-oversea-payment' | 'quvoProtectBuy';
  /** This one reads no "#" at all; the other one reads it escaped. */
  dropsHashes?: boolean;
  /** Pays for every service, so the cloud is told of which one a subscription is. */
  servesAll?: boolean;
  /** Is told which module sends the user, and speaks the language of its texts. */
  knowsModule?: boolean;
}

/** Where the orders of all services are paid, and where only protection plans are. */
export const payCentres = {
  orders: { folder: 'h5-oas-oversea-payment', dropsHashes: true, servesAll: true },
  plans: { folder: 'quvoProtectBuy', knowsModule: true },
} as const satisfies Record<string, PayCentre>;

export function payCentrePage(pagesHost: string, { folder, dropsHashes }: PayCentre, values: object) {
  const query = pageQuery(values, dropsHashes ? withoutHashes : undefined);
  return `${pagesHost}/webFront/Base_vividazadevevar/${folder}/payCenter/index.html?${query}`;
}

export const withoutHashes = (text: string) => text.replaceAll('#', '');
