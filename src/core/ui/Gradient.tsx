import { type ReactNode, useId } from 'react';
import { processColor, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';
import { isRightToLeft } from '../language/texts';

interface GradientProps extends ViewProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread without it. */
  stops?: readonly number[];
  /** Along the reading direction instead of downwards. */
  across?: boolean;
  /** From the middle to the corners. */
  radial?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Gradient({
  colors,
  stops,
  across = false,
  radial = false,
  style,
  children,
  ...rest
}: GradientProps) {
  const id = useId().replace(/\W/g, '');
  const ends = { x1: 0, y1: 0, x2: across ? 1 : 0, y2: across ? 0 : 1 };
  if (across && isRightToLeft()) [ends.x1, ends.x2] = [1, 0];
  const marks = colors.map((color, index) => (
    <Stop
      // biome-ignore lint/suspicious/noArrayIndexKey: a gradient's colours never change places
      key={index}
      offset={stops?.[index] ?? index / (colors.length - 1)}
      {...paintOf(color)}
    />
  ));
  return (
    <View {...rest} style={[styles.box, style]}>
      {/* A phone takes "100%" of what the padding leaves, so the colours fill a view that has none. */}
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%" aria-hidden>
          <Defs>
            {radial ? (
              <RadialGradient id={id} cx="50%" cy="50%" r="70%">
                {marks}
              </RadialGradient>
            ) : (
              <LinearGradient id={id} {...ends}>
                {marks}
              </LinearGradient>
            )}
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      </View>
      {children}
    </View>
  );
}

/** Phones take from a stop's colour all but how much shows through it. */
function paintOf(color: string) {
  const paint = Number(processColor(color));
  const ink = (paint & 0xffffff).toString(16).padStart(6, '0');
  return { stopColor: `#${ink}`, stopOpacity: (paint >>> 24) / 255 };
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
