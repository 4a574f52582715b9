import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../core/ui/Gradient';
import { useTheme } from '../../core/ui/theme';
import { pageMargin, useWindow } from '../../core/ui/window';
import { Button, type ButtonProps } from './Button';

/** What the user does with a page, at its bottom; the content fades as it scrolls behind. */
export function Foot({ children }: { children: ReactNode }) {
  const { page } = useTheme();
  const { bottom } = useWindow();
  return (
    <View style={[styles.foot, { backgroundColor: page, paddingBottom: Math.max(bottom, pageMargin) }]}>
      <Gradient colors={[`${page}00`, page]} pointerEvents="none" style={styles.fade} />
      {children}
    </View>
  );
}

/** The one thing to do with a page. */
export const FootButton = (button: ButtonProps) => (
  <Foot>
    <Button {...button} />
  </Foot>
);

const styles = StyleSheet.create({
  foot: { paddingHorizontal: pageMargin, paddingTop: 8, gap: 12 },
  fade: { position: 'absolute', start: 0, end: 0, top: -32, height: 32 },
});
