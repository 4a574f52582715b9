import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';
import { useTheme } from './theme';

/** Lies over what is still loading and takes its presses. `top` leaves a header free. */
export function LoadingOverlay({ top = 0, label }: { top?: number; label?: string }) {
  const theme = useTheme();
  return (
    <View accessible role="progressbar" accessibilityLabel={label} style={[styles.overlay, { top }]}>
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
