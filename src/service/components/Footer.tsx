import type { ReactNode } from 'react';
import { type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '../../core/ui/Gradient';
import { pageMargin, useWindow } from '../../core/ui/window';
import { colors } from '../colors';

/** Holds a screen's main buttons at its bottom, on a bar of its own. */
export function Footer({
  plain = false,
  fades = false,
  onLayout,
  style,
  children,
}: {
  /** They stand on the page itself. */
  plain?: boolean;
  /** In place of the bar, the page fades out under them. */
  fades?: boolean;
  /** Told how much room it takes. */
  onLayout?: (area: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) {
  const { bottom } = useWindow();
  return (
    <View
      onLayout={onLayout && (({ nativeEvent }) => onLayout(nativeEvent.layout))}
      style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }, !plain && !fades && styles.bar, style]}
    >
      {fades && <Gradient colors={fade} stops={[0, 0.3, 1]} style={StyleSheet.absoluteFill} />}
      {children}
    </View>
  );
}

const fade = ['rgba(255,255,255,0)', '#ffffff', '#ffffff'];

const styles = StyleSheet.create({
  footer: { gap: 4, paddingTop: 20, paddingHorizontal: pageMargin, zIndex: 1 },
  bar: { backgroundColor: colors.white, boxShadow: '0 -2px 10px rgba(0,0,0,0.08)' },
});
