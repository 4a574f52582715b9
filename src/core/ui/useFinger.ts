import { useMemo, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';

interface Point {
  x: number;
  y: number;
}

interface Finger<Value> {
  /** Names the drag for tests. */
  label: string;
  disabled?: boolean;
  /** Only a drag to the side counts; any other scrolls the page. */
  sideways?: boolean;
  valueAt: (point: Point) => Value;
  /** The finger has let go. What takes the touch away, such as a call, chooses nothing. */
  onChoose: (value: Value) => void;
}

/** For a control on which a place stands for a value: `held` is the one under a finger that drags. */
export function useFinger<Value>({
  label,
  disabled = false,
  sideways = false,
  valueAt,
  onChoose,
}: Finger<Value>) {
  const [held, setHeld] = useState<Value>();
  // Another gesture would let go of the control, so there is one for good.
  const latest = useRef({ valueAt, onChoose });
  latest.current = { valueAt, onChoose };

  const gesture = useMemo(() => {
    const follow = (point: Point) => setHeld(latest.current.valueAt(point));
    const choose = (point: Point, isDone: boolean) => {
      if (isDone) latest.current.onChoose(latest.current.valueAt(point));
    };
    const drag = Gesture.Pan()
      .withTestId(`drag ${label}`)
      .runOnJS(true)
      .enabled(!disabled)
      .onStart(follow)
      .onUpdate(follow)
      .onEnd(choose)
      .onFinalize(() => setHeld(undefined));
    if (sideways) drag.activeOffsetX([-4, 4]).failOffsetY([-12, 12]);
    else drag.minDistance(2);
    return Gesture.Race(drag, Gesture.Tap().runOnJS(true).enabled(!disabled).onEnd(choose));
  }, [label, disabled, sideways]);

  return { held, gesture };
}
