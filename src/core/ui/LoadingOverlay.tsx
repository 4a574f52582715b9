import { StyleSheet, View } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { Spinner } from './Spinner';
import { useTheme } from './theme';
import { headerHeight, useWindow } from './window';

export interface Veil {
  /** How far below the top of the screen it begins; without it the way back stays open. */
  top?: number;
  /** The spinner's. */
  color?: string;
}

/** Lies over a page that is still loading, and takes its presses. */
export function LoadingOverlay({ top, color }: Veil) {
  const t = useTexts();
  const theme = useTheme();
  const window = useWindow();
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={t('common_please_wait')}
      style={[styles.overlay, { top: top ?? window.top + headerHeight }]}
    >
      <View style={[styles.veil, { backgroundColor: theme.page }]} />
      <Spinner silent color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.6 },
});
