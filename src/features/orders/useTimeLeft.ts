import { useEffect, useRef, useState } from 'react';
import { stateOf, type VasOrder } from '../payment/order';

/** Counts down the time in which an order can still be paid, from when it was loaded. The clock counts, not the ticks. */
export function useTimeLeft(order: VasOrder | undefined, onOver?: () => void) {
  const [counted, setCounted] = useState<{ order: VasOrder; seconds: number }>();
  const latest = useRef(onOver);
  latest.current = onOver;

  useEffect(() => {
    if (!order || stateOf(order) !== 'unpaid') return;
    const end = Date.now() + Number(order.lifeTimes) * 1000;
    const timer = setInterval(() => {
      const seconds = Math.max(Math.ceil((end - Date.now()) / 1000), 0);
      setCounted({ order, seconds });
      if (seconds > 0) return;
      clearInterval(timer);
      latest.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [order]);

  const seconds = counted?.order === order ? counted?.seconds : undefined;
  return { text: seconds ? clockText(seconds) : '', isOver: seconds === 0 };
}

function clockText(seconds: number) {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}
