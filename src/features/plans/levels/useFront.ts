import { useState } from 'react';
import { isSameLevel } from './levelsOnSale';

/** Which of several pages is in front. It stays there for as long as there is one, whatever else comes or goes. */
export function useFront(
  pages: readonly string[],
  {
    first = '',
    isCertain = true,
  }: {
    /** The one to begin with, as soon as it is there. */
    first?: string;
    /** These are all that there are. */
    isCertain?: boolean;
  } = {},
) {
  const [wanted, turnTo] = useState(first);
  const front = pages.find((page) => isSameLevel(page, wanted)) ?? pages[0] ?? '';
  if (front && !isSameLevel(front, wanted) && (isCertain || !wanted)) turnTo(front);
  return [front, turnTo] as const;
}
