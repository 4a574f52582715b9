import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isRightToLeft } from '../shell/texts';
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
  const [on] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    const slide = glide(on, value ? 1 : 0, 160);
    slide.start();
    return () => slide.stop();
  }, [on, value]);

  const gap = 2;
  const thumb = height - 2 * gap;
  const way = (width - height) * (isRightToLeft() ? -1 : 1);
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
        { width, height, borderRadius: height / 2, padding: gap, backgroundColor: offColor ?? theme.off },
        disabled && styles.disabled,
        style,
      ]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { borderRadius: height / 2, backgroundColor: onColor ?? theme.success, opacity: on },
        ]}
      />
      <Animated.View
        style={[
          styles.thumb,
          { width: thumb, height: thumb, borderRadius: thumb / 2 },
          { transform: [{ translateX: on.interpolate({ inputRange: [0, 1], outputRange: [0, way] }) }] },
        ]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  disabled: { opacity: 0.5 },
  thumb: { backgroundColor: '#ffffff', boxShadow: '0 1px 3px rgba(0,0,0,0.25)' },
});
