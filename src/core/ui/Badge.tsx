import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Label } from './Label';
import { useTheme } from './theme';

interface BadgeProps {
  /** A count or a word under what is marked; the number 0 marks nothing. */
  text?: string | number;
  /** A larger number is written as this one and a plus sign. */
  highest?: number;
  /** The text stands on this ground: on the corner of what is marked, or as a label by itself. */
  fill?: string;
  /** The text's; white on a ground. */
  color?: string;
  /** A dot on the corner instead of a text. */
  dot?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Badge({
  text,
  highest = Number.POSITIVE_INFINITY,
  fill,
  color = fill && '#ffffff',
  dot = false,
  style,
  children,
}: BadgeProps) {
  const theme = useTheme();
  const mark = (typeof text === 'number' && text > highest ? `${highest}+` : text) || undefined;
  const label = fill ? { size: 10, bold: true } : {};
  return (
    <View style={[styles.badge, style]}>
      {children}
      {dot ? (
        <View style={[styles.dot, { backgroundColor: fill ?? theme.danger }]} />
      ) : (
        mark && (
          <View
            style={fill && [styles.label, { backgroundColor: fill }, children !== undefined && styles.bubble]}
          >
            <Label align="center" color={color} {...label}>
              {mark}
            </Label>
          </View>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start' },
  dot: { position: 'absolute', top: -3, end: -3, width: 6, height: 6, borderRadius: 3 },
  label: { borderRadius: 3, paddingHorizontal: 5, paddingVertical: 1 },
  bubble: { position: 'absolute', top: -6, end: -6, minWidth: 17, borderRadius: 9, paddingVertical: 2 },
});
