import { useMemo } from 'react';
import { isLeft, useCountDown } from '../../core/screen/useCountDown';
import { stateOf, type VasOrder } from '../payment/order';

/** Until when an order can be paid, counted from when it was loaded, and whether that moment has passed. */
export function useTimeLeft(order: VasOrder | undefined, onOver?: () => void) {
  const until = useMemo(
    () => (order && stateOf(order) === 'unpaid' ? Date.now() + Number(order.lifeTimes) * 1000 : undefined),
    [order],
  );
  const canBePaid = useCountDown(until, isLeft, onOver);
  return { until, isOver: until !== undefined && !canBePaid };
}
