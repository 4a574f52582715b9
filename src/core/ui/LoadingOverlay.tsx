import { StyleSheet, View } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { Spinner } from './Spinner';
import { useTheme } from './theme';
import { headerHeight, useWindow } from './window';

/** Lies over a page that is still loading, and takes its presses. The way back stays open. */
export function LoadingOverlay() {
  const t = useTexts();
  const theme = useTheme();
  const { top } = useWindow();
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={t('common_please_wait')}
      style={[styles.overlay, { top: top + headerHeight }]}
    >
      <View style={[styles.veil, { backgroundColor: theme.page }]} />
      <Spinner silent />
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
