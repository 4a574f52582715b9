import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Drawing } from '../../../../core/ui/Drawing';
import { besideJavaScript } from '../../../../core/ui/motion';
import { drawings } from '../drawings';
import { guidePictures, type Part } from './guidePictures';

/** The moving picture over a page of the robot's guide. */
export function GuidePicture({ page, width }: { page: number; width: number }) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = { toValue: 1, duration: 4500, easing: Easing.linear, useNativeDriver: besideJavaScript };
    const rounds = Animated.loop(Animated.timing(time, round));
    rounds.start();
    return () => rounds.stop();
  }, [time]);

  const scale = width / 325;
  return (
    <View aria-hidden style={[styles.picture, { width, height: 190 * scale }]}>
      {guidePictures[page].map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a picture never change places
        <MovingPart key={index} part={part} time={time} scale={scale} />
      ))}
    </View>
  );
}

function MovingPart({ part, time, scale }: { part: Part; time: Animated.Value; scale: number }) {
  const { drawing, x, y, width, height, right, down, opacity } = part;
  const follow = (course: Part['right'], unit = 1) => {
    if (!course) return undefined;
    const moments = Object.keys(course).map(Number).sort();
    return time.interpolate({
      inputRange: moments,
      outputRange: moments.map((moment) => course[moment] * unit),
      extrapolate: 'clamp',
    });
  };
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: x * scale,
        top: y * scale,
        width: width * scale,
        height: height * scale,
        opacity: follow(opacity),
        transform: [{ translateX: follow(right, scale) ?? 0 }, { translateY: follow(down, scale) ?? 0 }],
      }}
    >
      <Drawing xml={drawings[drawing]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ picture: { overflow: 'hidden' } });
