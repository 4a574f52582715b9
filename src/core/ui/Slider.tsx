import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { isRightToLeft } from '../language/texts';
import { adjustable } from './adjustable';
import { Gradient } from './Gradient';
import { arrowsSlide } from './keyboard';
import { useTheme } from './theme';
import { useFinger } from './useFinger';

interface SliderProps {
  /** What is set; a screen reader says it. */
  label: string;
  /** Without one, because nobody could read it, there is no knob until the user chooses a place. */
  value?: number;
  min: number;
  max: number;
  /** Counted from `min`. */
  step?: number;
  /** The user has let go, or turned it by a step. The slider shows the new value once the caller passes it back. */
  onChange: (value: number) => void;
  /** A value in words, for a screen reader. */
  textOf?: (value: number) => string;
  disabled?: boolean;
  /** From the lowest value to the highest, in place of the module's colour. */
  colors?: readonly string[];
  /** The colours say what a place means, so they also show beyond the knob. */
  isScale?: boolean;
  /** Drawn above it from the value under the finger: only this and the slider follow a drag. */
  children?: (value?: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

const knobSize = 28;

/** Follows a finger that drags its knob or taps on a place, and tells where that let go. */
export function Slider({
  label,
  value,
  min,
  max,
  step = 1,
  onChange,
  textOf = String,
  disabled = false,
  colors,
  isScale = false,
  children,
  style,
}: SliderProps) {
  const theme = useTheme();
  const width = useRef(0);
  const last = Math.floor((max - min) / step);
  const within = (count: number) => Math.min(Math.max(count, 0), last);

  const choose = (next: number) => {
    if (next !== value) onChange(next);
  };
  const turn = (by: number) => {
    const from = value === undefined ? -1 : (value - min) / step;
    if (!disabled) choose(min + step * within((by > 0 ? Math.floor(from) : Math.ceil(from)) + by));
  };
  const { held, gesture } = useFinger({
    label,
    disabled,
    sideways: true,
    valueAt({ x }) {
      const way = (x - knobSize / 2) / (width.current - knobSize);
      return min + step * within(Math.round(last * (isRightToLeft() ? 1 - way : way)));
    },
    onChoose: choose,
  });

  const shown = held ?? (value && Math.min(Math.max(value, min), max));
  const part = shown === undefined ? 0 : within((shown - min) / step) / last;
  return (
    <View style={style}>
      {children?.(shown)}
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          {...adjustable(turn)}
          aria-label={label}
          aria-disabled={disabled}
          aria-valuemin={min}
          aria-valuemax={max}
          aria-valuenow={shown}
          aria-valuetext={shown === undefined ? '--' : textOf(shown)}
          {...arrowsSlide(turn)}
          onLayout={({ nativeEvent }) => {
            width.current = nativeEvent.layout.width;
          }}
          style={[styles.slider, disabled && styles.disabled]}
        >
          <Gradient across colors={colors ?? [theme.primary, theme.primary]} style={styles.track}>
            {!isScale && (
              <View style={[styles.rest, { width: `${100 * (1 - part)}%`, backgroundColor: theme.off }]} />
            )}
          </Gradient>
          {shown !== undefined && (
            <View pointerEvents="none" style={styles.way}>
              <View style={[styles.knob, { start: `${100 * part}%` }]} />
            </View>
          )}
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', userSelect: 'none' },
  disabled: { opacity: 0.5 },
  track: { height: 8, borderRadius: 4, marginHorizontal: knobSize / 2 - 4 },
  rest: { position: 'absolute', top: 0, bottom: 0, end: 0 },
  way: { position: 'absolute', start: 0, end: knobSize, height: knobSize },
  knob: {
    position: 'absolute',
    width: knobSize,
    height: knobSize,
    borderRadius: knobSize / 2,
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 4px rgba(0,0,0,0.3)',
  },
});
