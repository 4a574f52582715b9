import { useEffect, useRef, useState } from 'react';
import { withTimeLimit } from '../../../core/shell/withTimeLimit';
import type { Place, Region } from '../records';
import { type Address, linesOf, type Spot } from './region';

interface Seen {
  /** What the pin points at; missing while that is looked up, and where it has no address. */
  place?: Place;
  lines: string[];
  failed?: boolean;
}

/** How long a map has to come to rest, and a phone to find an address. */
const [rest, patience] = [300, 10_000];

/** The spot under the pin, with its address as the user reads it. */
export function useSpot(stored: Place | undefined, addressOf: (spot: Spot) => Promise<Address>) {
  const [seen, setSeen] = useState<Seen>({ place: stored, lines: stored ? [stored.address] : [] });
  const turn = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function lookUp(region: Region) {
    const mine = ++turn.current;
    const lines = await withTimeLimit(patience, addressOf(region)).then(linesOf, () => []);
    if (mine !== turn.current) return;
    // The last line is the most exact one.
    const address = lines.at(-1);
    setSeen(address ? { place: { ...region, address }, lines } : { lines, failed: true });
  }

  /** What is known is of another spot. */
  function forget() {
    turn.current++;
    clearTimeout(timer.current);
    setSeen((was) => (was.lines.length > 0 || was.failed ? { lines: [] } : was));
  }

  return {
    ...seen,
    lookUp,
    forget,
    lookUpSoon(region: Region) {
      forget();
      timer.current = setTimeout(() => lookUp(region), rest);
    },
  };
}
