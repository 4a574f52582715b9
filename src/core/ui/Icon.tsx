import { memo } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { isRightToLeft } from '../language/texts';
import { directed, type GlyphName, type GlyphPath, glyphs, ink } from './glyphs';
import { heard } from './heard';
import { useTheme } from './theme';

interface IconProps {
  name: GlyphName | undefined;
  size?: number;
  /** One colour for every path, or a list with one for each; where there is none, a path keeps its own. */
  color?: string | readonly (string | undefined)[];
  /** What the drawing alone says, for a screen reader. */
  label?: string;
  style?: StyleProp<ViewStyle & { opacity?: number }>;
}

/** Draws a glyph by name. Where there is none, it draws nothing and takes no room. */
export const Icon = memo(function Icon({ name, size = 18, color, label, style }: IconProps) {
  const theme = useTheme();
  if (!name) return null;
  const paths: readonly GlyphPath[] = glyphs[name];
  const mirror = directed.has(name) && isRightToLeft() && { transform: [{ scaleX: -1 }] };
  // Phones would count it twice if it stood in the style of a drawing.
  const { opacity, ...place } = StyleSheet.flatten(style) ?? {};
  const drawing = (
    <Svg viewBox="0 0 24 24" width={size} height={size} opacity={opacity} style={[mirror, place]} aria-hidden>
      {paths.map((path, index) => {
        const own = theme.dark && path.color === ink ? theme.text : path.color;
        const tint = colorOf(color, index, own);
        const paint = path.line ? { stroke: tint, strokeWidth: path.line, fill: 'none' } : { fill: tint };
        return (
          <Path
            // biome-ignore lint/suspicious/noArrayIndexKey: a glyph's paths never change places
            key={index}
            d={path.d}
            opacity={path.opacity}
            strokeLinecap="round"
            strokeLinejoin="round"
            {...paint}
          />
        );
      })}
    </Svg>
  );
  if (!label) return drawing;
  return <View {...saying(label)}>{drawing}</View>;
});

/**
 * For a picture that stands for words. In a row that can be pressed they are read with the row; elsewhere an iPhone reads
 * only what is an element of its own.
 */
export const saying = (label: string) =>
  ({ ...heard, role: 'img', 'aria-label': label, accessible: Platform.OS === 'ios' }) as const;

export function colorOf(color: IconProps['color'], index: number, own: string): string {
  return (typeof color === 'string' ? color : color?.[index]) || own;
}
