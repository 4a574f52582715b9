import { useState } from 'react';
import { closest, type ForSale, type Wish } from './forSale';

/** What the buyer has chosen on a page of the shop. It stays for as long as it is on offer, whatever else comes or goes. */
export function useChoice(offers: readonly ForSale[], page = '') {
  const [wishes, setWishes] = useState<Record<string, Wish>>({});
  const wish = wishes[page];
  const chosen = closest(offers, wish ?? {});
  const keep = (news: Wish) => setWishes({ ...wishes, [page]: news });
  if (chosen && wish?.serviceTime === undefined) keep({ ...chosen, ...wish });
  return { chosen, choose: (change: Wish) => keep({ ...wish, ...change }) };
}
