import { StyleSheet, View } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { useTheme } from './theme';
import { headerHeight, useWindow } from './window';

export interface Veil {
  /** How far below the top of the screen it begins; without it the way back stays open. */
  top?: number;
  /** The spinner's. */
  color?: string;
  /** Stands under the spinner. */
  text?: string;
  /** The page can be seen and used as ever. */
  noMask?: boolean;
}

/** Lies over a page that is still loading, and takes its presses. */
export function LoadingOverlay({ top, color, text, noMask = false }: Veil) {
  const t = useTexts();
  const theme = useTheme();
  const window = useWindow();
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={text ?? t('common_please_wait')}
      pointerEvents={noMask ? 'none' : undefined}
      style={[styles.overlay, { top: top ?? window.top + headerHeight }]}
    >
      {!noMask && <View style={[styles.veil, { backgroundColor: theme.page }]} />}
      <Spinner silent color={color} />
      {text && (
        <Text align="center" style={[styles.text, { backgroundColor: theme.page }]}>
          {text}
        </Text>
      )}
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
  // What shines through the veil must not cross the words.
  text: { marginTop: 8, maxWidth: '80%', borderRadius: 8, paddingHorizontal: 12, paddingVertical: 4 },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.6 },
});
