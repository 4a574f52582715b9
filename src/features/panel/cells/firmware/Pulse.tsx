import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { besideJavaScript } from '../../../../core/ui/motion';

/** Lets its content breathe while something is under way in it. */
export function Pulse({ active, children }: { active: boolean; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!active) return;
    const move = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 750, useNativeDriver: besideJavaScript });
    const breath = Animated.loop(Animated.sequence([move(0.5), move(1)]));
    breath.start();
    return () => {
      breath.stop();
      opacity.setValue(1);
    };
  }, [active, opacity]);

  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
