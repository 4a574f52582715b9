export type Goal = 'shop' | 'voucher';

/** What is known about somebody who wants to buy a plan, or to redeem a voucher for one. */
export interface Known {
  /** What the cloud says against it. */
  reason?: string;
  /** Where the account belongs. */
  country?: string;
  /** No plan is for sale that could serve the camera. */
  isUnfit: boolean;
  /** The camera pays for every byte that it sends. */
  onMobileData: boolean;
  /** A plan waits already that could be used. */
  hasStock: boolean;
}

export type Question = 'unfit' | 'account' | 'noCamera' | 'mobileData' | 'stock';

/** What the user is to be asked first on the way to the shop, if anything. */
export function questionBefore(
  goal: Goal,
  { reason, isUnfit, onMobileData, hasStock }: Known,
): Question | undefined {
  if (isUnfit) return 'unfit';
  if (reason === 'thirdAccount') return 'account';
  if (reason === 'noValidDevice') return 'noCamera';
  if (onMobileData) return 'mobileData';
  return goal === 'shop' && hasStock ? 'stock' : undefined;
}
