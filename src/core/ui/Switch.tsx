import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isRightToLeft } from '../language/texts';
import { glide } from './motion';
import { Touchable, type TouchableProps } from './Touchable';
import { useTheme } from './theme';

export interface SwitchProps extends Pick<TouchableProps, 'elementId' | 'testID' | 'throttle'> {
  value: boolean;
  /** Asked for the other value. The switch shows it once the caller passes it back. */
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  /** What is switched. */
  label: string;
  width?: number;
  height?: number;
  onColor?: string;
  offColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function Switch({
  value,
  onChange,
  disabled = false,
  label,
  width = 48,
  height = 28,
  onColor,
  offColor,
  style,
  ...rest
}: SwitchProps) {
  const theme = useTheme();
  const [first] = useState(value);
  const hasMoved = useRef(false);
  hasMoved.current ||= value !== first;
  // Pages hold many switches, of which few ever move.
  const Inside = hasMoved.current ? Sliding : Still;
  return (
    <Touchable
      {...rest}
      role="switch"
      label={label}
      aria-checked={value}
      disabled={disabled || !onChange}
      onPress={() => onChange?.(!value)}
      hitSlop={8}
      style={[
        styles.track,
        { width, height, borderRadius: height / 2, backgroundColor: offColor ?? theme.off },
        disabled && styles.disabled,
        style,
      ]}
    >
      <Inside
        value={value}
        fill={{ borderRadius: height / 2, backgroundColor: onColor ?? theme.success }}
        size={height - 2 * gap}
        way={(width - height) * (isRightToLeft() ? -1 : 1)}
      />
    </Touchable>
  );
}

interface InsideProps {
  value: boolean;
  /** Covers the track while the switch is on. */
  fill: ViewStyle;
  /** The thumb's. */
  size: number;
  way: number;
}

const Still = ({ value, fill, size, way }: InsideProps) => (
  <>
    {value && <View style={[StyleSheet.absoluteFill, fill]} />}
    <View style={[styles.thumb, round(size), { transform: [{ translateX: value ? way : 0 }] }]} />
  </>
);

function Sliding({ value, fill, size, way }: InsideProps) {
  const [on] = useState(() => new Animated.Value(value ? 0 : 1));
  useEffect(() => {
    const slide = glide(on, value ? 1 : 0, 160);
    slide.start();
    return () => slide.stop();
  }, [on, value]);

  const translateX = on.interpolate({ inputRange: [0, 1], outputRange: [0, way] });
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, fill, { opacity: on }]} />
      <Animated.View style={[styles.thumb, round(size), { transform: [{ translateX }] }]} />
    </>
  );
}

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/** Around the thumb. */
const gap = 2;

const styles = StyleSheet.create({
  track: { overflow: 'hidden', padding: gap },
  disabled: { opacity: 0.5 },
  thumb: { backgroundColor: '#ffffff', boxShadow: '0 1px 3px rgba(0,0,0,0.25)' },
});
