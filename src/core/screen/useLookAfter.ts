import { useRef } from 'react';
import { noteMistake } from '../reports/errorReports';
import { useWhileSeen } from './useWhileSeen';

/** In ms. */
const period = 10_000;

/**
 * Looks now and again after what is away or under way, as long as somebody can see it: the notice of its end may get lost.
 * There is no `look` where there is nothing to look after. One that fails changes nothing. Gives what looks at once, unless
 * it is being looked at already.
 */
export function useLookAfter(look?: () => Promise<unknown>) {
  const latest = useRef(look);
  latest.current = look;
  const isLooking = useRef(false);

  async function lookOnce() {
    if (isLooking.current) return;
    isLooking.current = true;
    await latest.current?.().catch(noteMistake);
    isLooking.current = false;
  }

  useWhileSeen(() => {
    const timer = look && setInterval(lookOnce, period);
    return () => clearInterval(timer);
  }, look !== undefined);
  return lookOnce;
}
