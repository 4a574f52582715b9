import { memo, useDeferredValue, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Svg, { Circle, Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { listText, percentText } from '../../../core/language/commonTexts';
import { adjustable } from '../../../core/ui/adjustable';
import { arrowsSlide } from '../../../core/ui/keyboard';
import { Text } from '../../../core/ui/Text';
import { light } from '../../../core/ui/theme';
import { useFinger } from '../../../core/ui/useFinger';
import { type Color, colorAt, paintOf, placeOf } from './color';

interface ColorWheelProps {
  label: string;
  /** What a screen reader offers beside other hues. */
  paler: string;
  stronger: string;
  size: number;
  /** Without one, because nobody could read it, there is no knob until the user chooses a colour. */
  value?: Color;
  onChange: (color: Color) => void;
}

const knobSize = 36;
/** The knob may reach over the rim, but not out of the wheel's room by much. */
const rim = 6;

/** Every hue around, white in the middle. A finger chooses by a drag or a tap. */
export function ColorWheel({ label, paler, stronger, size, value, onChange }: ColorWheelProps) {
  const middle = size / 2;
  const radius = middle - rim;
  const { held, gesture } = useFinger({
    label,
    valueAt: ({ x, y }) => colorAt(x - middle, y - middle, radius),
    onChoose: onChange,
  });
  // Its hundreds of slices come right after the rest of the screen, which need not wait for them.
  const hasDisc = useDeferredValue(true, false);
  const shown = held ?? value;
  const { hue, saturation } = value ?? { hue: 0, saturation: 100 };
  const turn = (by: number) => onChange({ hue: (hue + 10 * by + 360) % 360, saturation });
  const fill = (by: number) => onChange({ hue, saturation: Math.min(Math.max(saturation + by, 0), 100) });
  const place = shown && placeOf(shown, radius);
  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <View
        {...adjustable(turn, { [paler]: () => fill(-10), [stronger]: () => fill(10) })}
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={359}
        aria-valuenow={shown?.hue}
        aria-valuetext={shown ? listText([`${shown.hue}°`, percentText(shown.saturation)]) : '--'}
        {...arrowsSlide(turn)}
        style={[styles.wheel, { width: size, height: size, borderRadius: middle }]}
      >
        {hasDisc && <Disc size={2 * radius} />}
        {place ? (
          <View
            pointerEvents="none"
            style={[
              styles.knob,
              {
                backgroundColor: paintOf(shown),
                transform: [{ translateX: place.x }, { translateY: place.y }],
              },
            ]}
          />
        ) : (
          <Text color={light.text} style={styles.unknown}>
            --
          </Text>
        )}
      </View>
    </GestureDetector>
  );
}

const slices = Array.from({ length: 360 }, (_, hue) => hue);
const none: typeof slices = [];

/**
 * It never changes, so a finger that drags does not draw it anew. Its many slices take a while; the page does not wait
 * for them.
 */
const Disc = memo(function Disc({ size }: { size: number }) {
  const id = useId().replace(/\W/g, '');
  const drawn = useDeferredValue(slices, none);
  return (
    <Svg viewBox="-100 -100 200 200" width={size} height={size} pointerEvents="none" aria-hidden>
      <Defs>
        <RadialGradient id={id} cx={0} cy={0} r={100} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#ffffff" />
          <Stop offset={1} stopColor="#ffffff" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      {drawn.map((hue) => (
        <Path key={hue} d={sliceAt(hue)} fill={paintOf({ hue, saturation: 100 })} />
      ))}
      <Circle r={100} fill={`url(#${id})`} />
    </Svg>
  );
});

/** Reaches under its neighbours, since nothing may shine through between them. */
function sliceAt(hue: number) {
  const corner = (hue: number) => {
    const { x, y } = placeOf({ hue, saturation: 100 }, 100);
    return `${x.toFixed(2)} ${y.toFixed(2)}`;
  };
  return `M0 0L${corner(hue - 1)}A100 100 0 0 1 ${corner(hue + 1)}Z`;
}

const styles = StyleSheet.create({
  wheel: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', userSelect: 'none' },
  knob: {
    position: 'absolute',
    width: knobSize,
    height: knobSize,
    borderRadius: knobSize / 2,
    borderWidth: 3,
    borderColor: '#ffffff',
    boxShadow: '0 1px 4px rgba(0,0,0,0.35)',
  },
  unknown: { position: 'absolute' },
});
