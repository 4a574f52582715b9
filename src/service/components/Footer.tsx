import type { ReactNode } from 'react';
import { type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '../../core/ui/Gradient';
import { pageMargin, useWindow } from '../../core/ui/window';

/** Holds a screen's main buttons at its bottom. Content that scrolls under it fades out. */
export function Footer({
  floating = false,
  plain = false,
  shadow = false,
  onLayout,
  style,
  children,
}: {
  /** Lies over the end of the content, which then needs room below it. */
  floating?: boolean;
  /** Without the fade. */
  plain?: boolean;
  shadow?: boolean;
  onLayout?: (area: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) {
  const { bottom } = useWindow();
  return (
    <View
      onLayout={({ nativeEvent }) => onLayout?.(nativeEvent.layout)}
      style={[
        styles.footer,
        { paddingBottom: Math.max(bottom, 20) },
        floating && styles.floating,
        style,
        shadow && styles.shadow,
      ]}
    >
      {!plain && <Gradient colors={fade} stops={[0, 0.3, 1]} style={StyleSheet.absoluteFill} />}
      {children}
    </View>
  );
}

const fade = ['rgba(255,255,255,0)', '#ffffff', '#ffffff'];

const styles = StyleSheet.create({
  footer: { paddingTop: 20, paddingHorizontal: pageMargin, zIndex: 1 },
  floating: { position: 'absolute', bottom: 0, start: 0, end: 0 },
  shadow: { boxShadow: '0 -2px 10px rgba(0,0,0,0.08)' },
});
