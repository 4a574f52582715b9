import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { besideJavaScript } from './motion';

interface PulseProps {
  active?: boolean;
  /** How opaque it is at rest, and at the height of each breath. */
  rest?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lets something breathe while it is under way. */
export function Pulse({ active = true, rest = 1, height = 0.5, style, children }: PulseProps) {
  const [opacity] = useState(() => new Animated.Value(rest));

  useEffect(() => {
    if (!active) return;
    const move = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 750, useNativeDriver: besideJavaScript });
    const breath = Animated.loop(Animated.sequence([move(height), move(rest)]));
    breath.start();
    return () => {
      breath.stop();
      opacity.setValue(rest);
    };
  }, [active, rest, height, opacity]);

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
