import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { record } from '../shell/record';
import { notePressed } from './modalFocus';

/** True gives the module's own wait, a number another one in ms; false lets every press through. */
export type Throttle = boolean | number;

/** The first press counts at once; those that follow within the wait are dropped, and nothing is made up later. */
export function usePress(onPress?: () => void, throttle: Throttle = true) {
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  if (!onPress) return undefined;
  return (event?: GestureResponderEvent) => {
    const wait = throttle === true ? (record().look.pressWait ?? 800) : Number(throttle);
    const now = performance.now();
    if (now - pressedAt.current < wait) return;
    if (wait > 0 && event && isSecondTap(pressedAt, event)) return;
    pressedAt.current = now;
    if (event) notePressed(event);
    onPress();
  };
}

/** Within so many ms and points two taps are one. */
const doubleTap = { time: 400, reach: 12 };
let last = { target: {}, at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

/**
 * The second of two quick taps belongs to what the first has hit. By then something else may lie there, which would
 * save or delete what nobody has looked at.
 */
function isSecondTap(target: object, { nativeEvent, timeStamp }: GestureResponderEvent) {
  const { pageX: x, pageY: y, timestamp } = nativeEvent ?? {};
  // When the finger was there, however long the module was busy since.
  const at = timestamp || timeStamp;
  // A key and a screen reader press nowhere.
  if (!x || !y) return false;
  const isNear = Math.hypot(x - last.x, y - last.y) < doubleTap.reach;
  if (target !== last.target && at - last.at < doubleTap.time && isNear) return true;
  last = { target, at, x, y };
  return false;
}
