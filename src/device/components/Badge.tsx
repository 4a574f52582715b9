import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Label } from '../../core/ui/Label';
import { useTheme } from '../../core/ui/theme';

export interface BadgeProps {
  /** A count or a word under what is marked; the number 0 marks nothing. */
  text?: string | number;
  /** A larger number is written as this one and a plus sign. */
  highest?: number;
  /** A dot on the corner instead of a text. */
  dot?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Badge({
  text,
  highest = Number.POSITIVE_INFINITY,
  dot = false,
  style,
  children,
}: BadgeProps) {
  const theme = useTheme();
  const mark = typeof text === 'number' && text > highest ? `${highest}+` : text;
  return (
    <View style={[styles.badge, style]}>
      {children}
      {dot ? (
        <View style={[styles.dot, { backgroundColor: theme.danger }]} />
      ) : (
        <Label align="center">{mark || undefined}</Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start' },
  dot: { position: 'absolute', top: -3, end: -3, width: 6, height: 6, borderRadius: 3 },
});
