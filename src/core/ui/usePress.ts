import { useRef } from 'react';
import { record } from '../shell/record';

/** True gives the module's own wait, a number another one in ms; false lets every press through. */
export type Throttle = boolean | number;

/** The first press counts at once; those that follow within the wait are dropped, and nothing is made up later. */
export function usePress(onPress?: () => void, throttle: Throttle = true) {
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  if (!onPress) return undefined;
  return () => {
    const wait = throttle === true ? record().look.pressWait : Number(throttle);
    const now = performance.now();
    if (now - pressedAt.current < wait) return;
    pressedAt.current = now;
    onPress();
  };
}
