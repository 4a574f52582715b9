import { useMemo } from 'react';
import { useCountDown } from '../../core/ui/useCountDown';
import { stateOf, type VasOrder } from '../payment/order';

/** The time in which an order can still be paid, from when it was loaded. */
export function useTimeLeft(order: VasOrder | undefined, onOver?: () => void) {
  const until = useMemo(
    () => (order && stateOf(order) === 'unpaid' ? Date.now() + Number(order.lifeTimes) * 1000 : undefined),
    [order],
  );
  const seconds = Math.ceil(useCountDown(until, onOver) / 1000);
  return { text: seconds ? clockText(seconds) : '', isOver: until !== undefined && seconds === 0 };
}

function clockText(seconds: number) {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}
