import { Animated, Easing, Platform } from 'react-native';

/** A browser has no second thread to animate on. */
export const besideJavaScript = Platform.OS !== 'web';

export function glide(value: Animated.Value, toValue: number, duration = 200) {
  return Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: besideJavaScript,
  });
}
