import { useState } from 'react';
import { closest, type ForSale, type Wish } from './forSale';

/**
 * What is chosen on a page of the shop: whatever was on the screen last, for as long as it is on offer. A change leaves
 * the rest of it as it is.
 */
export function useChoice(offers: readonly ForSale[], page: string) {
  const [last, setLast] = useState<Record<string, Wish & Partial<Pick<ForSale, 'id'>>>>({});
  const wish = last[page] ?? {};
  const chosen = closest(offers, wish);
  const keep = (news: Wish) => setLast({ ...last, [page]: news });
  if (chosen && chosen.id !== wish.id) keep(chosen);
  return { chosen, choose: (change: Wish) => keep({ ...chosen, ...change }) };
}
