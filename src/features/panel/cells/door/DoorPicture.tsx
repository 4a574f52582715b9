import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Drawing } from '../../../../core/ui/Drawing';
import { Icon } from '../../../../core/ui/Icon';
import { besideJavaScript } from '../../../../core/ui/motion';
import { useTheme } from '../../../../core/ui/theme';
import { drawings } from '../drawings';

/** Where the garage has its door, in parts of the picture. */
const opening = { left: '19.2%', top: '39.2%', width: '61.7%', height: '47.5%' } as const;

type State = 'open' | 'closed' | 'moving';

interface DoorPictureProps {
  /** Missing where nobody knows it: then the picture shows neither an open door nor a closed one. */
  state?: State;
  size?: number;
}

/** A garage door: open, closed, or on its way, which shows as one that rolls up and down. */
export function DoorPicture({ state, size = 300 }: DoorPictureProps) {
  const theme = useTheme();
  return (
    <View aria-hidden style={[{ width: size, height: size }, !state && styles.pale]}>
      <Drawing xml={drawings.garage} />
      <View style={[styles.opening, opening]}>
        {state ? (
          <Door state={state} size={size} />
        ) : (
          <View style={[StyleSheet.absoluteFill, styles.unknown, { backgroundColor: theme.tile }]}>
            <Icon name="help" size={size / 6} color={theme.subText} />
          </View>
        )}
      </View>
    </View>
  );
}

function Door({ state, size }: { state: State; size: number }) {
  const [raised] = useState(() => new Animated.Value(state === 'open' ? 1 : 0));

  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(raised, {
        toValue,
        duration: 1200,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: besideJavaScript,
      });
    const motion =
      state === 'moving'
        ? Animated.loop(Animated.sequence([move(1), move(0)]))
        : move(state === 'open' ? 1 : 0);
    motion.start();
    return () => motion.stop();
  }, [state, raised]);

  // A board stays in sight when the door is open.
  const translateY = raised.interpolate({ inputRange: [0, 1], outputRange: [0, -0.475 * 0.8 * size] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
      <Drawing xml={drawings.garageDoor} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pale: { opacity: 0.6 },
  opening: { position: 'absolute', overflow: 'hidden' },
  unknown: { alignItems: 'center', justifyContent: 'center' },
});
