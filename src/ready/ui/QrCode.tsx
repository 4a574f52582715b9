import { generate } from 'lean-qr/nano';
import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { saying } from '../../core/ui/Icon';

export interface QrCodeProps {
  /** What a scanner reads: 2900 letters at most. */
  text: string;
  /** What a screen reader says. */
  label: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Scanners need so much white around a code, in its own squares. */
const margin = 4;

/** Dark on white in every theme, since many scanners read nothing else. */
export function QrCode({ text, label, size = 200, style }: QrCodeProps) {
  const { squares, across } = useMemo(() => drawn(text), [text]);
  const whole = across + 2 * margin;
  return (
    <View {...saying(label)} style={style}>
      <Svg viewBox={`${-margin} ${-margin} ${whole} ${whole}`} width={size} height={size} aria-hidden>
        <Rect x={-margin} y={-margin} width={whole} height={whole} fill="#ffffff" />
        <Path d={squares} fill="#000000" />
      </Svg>
    </View>
  );
}

function drawn(text: string) {
  const code = generate(text);
  const places = Array.from({ length: code.size }, (_, place) => place);
  const squares = places.flatMap((y) => places.map((x) => (code.get(x, y) ? `M${x} ${y}h1v1h-1z` : '')));
  return { squares: squares.join(''), across: code.size };
}
