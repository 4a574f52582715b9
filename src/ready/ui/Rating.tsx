import { useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { adjustable } from '../../core/ui/adjustable';
import { Icon } from '../../core/ui/Icon';
import { arrowsSlide } from '../../core/ui/keyboard';
import { besideJavaScript } from '../../core/ui/motion';
import { useTheme } from '../../core/ui/theme';

export interface RatingProps {
  /** What is rated; a screen reader says it. */
  label: string;
  /** How many stars are given; 0 for none yet. */
  value: number;
  most?: number;
  /** Without it the stars only tell. */
  onChange?: (value: number) => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A row of stars, of which the pressed one and all before it are given. */
export function Rating({ label, value, most = 5, onChange, size = 40, color, style }: RatingProps) {
  const turn = (by: number) => onChange?.(Math.min(Math.max(value + by, 0), most));
  return (
    <View
      accessible
      role="img"
      aria-label={`${label}: ${value} / ${most}`}
      {...(onChange && {
        role: undefined,
        ...adjustable(turn),
        'aria-label': label,
        'aria-valuemin': 0,
        'aria-valuemax': most,
        'aria-valuenow': value,
        'aria-valuetext': `${value} / ${most}`,
        ...arrowsSlide(turn),
      })}
      style={[styles.stars, style]}
    >
      {Array.from({ length: most }, (_, index) => (
        <Star
          key={String(index)}
          given={index < value}
          size={size}
          color={color}
          onPress={onChange && (() => onChange(index + 1))}
        />
      ))}
    </View>
  );
}

interface StarProps {
  given: boolean;
  size: number;
  color?: string;
  onPress?: () => void;
}

function Star({ given, size, color, onPress }: StarProps) {
  const theme = useTheme();
  const [scale] = useState(() => new Animated.Value(1));
  const press = () => {
    scale.setValue(1.2);
    Animated.spring(scale, { toValue: 1, friction: 2, useNativeDriver: besideJavaScript }).start();
    onPress?.();
  };
  return (
    <Pressable accessible={false} tabIndex={-1} disabled={!onPress} onPress={press} style={styles.star}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon
          name={given ? 'starGiven' : 'star'}
          size={size}
          color={given ? (color ?? theme.primary) : theme.placeholder}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', alignSelf: 'flex-start' },
  star: { padding: 3 },
});
