/*
 * Centres an illustration and a headline, with the reason in words beneath them and a retry button
 * at the bottom. The reason and the button appear only when the caller passes them.
 */
import { StyleSheet, View } from 'react-native';
import { Illustration } from '../../core/ui/Illustration';
import { Text } from '../../core/ui/Text';
import { pageMargin } from '../../core/ui/window';
import { whyFailed } from '../failures';
import { useTexts } from '../texts';
import { Button } from './Button';
import { Footer } from './Footer';

export interface LoadFailureProps {
  /** What the user reads, where the screen knows more than that it failed. */
  why?: string;
  /**
   * Only undefined hides the second line; null still goes through `whyFailed`.
   */
  reason?: unknown;
  /**
   * Without it the footer is left out too, not just the button.
   */
  onRetry?: () => void;
}

/** Takes the place of what could not be loaded. */
export function LoadFailure({ why, reason, onRetry }: LoadFailureProps) {
  // The general text stands in for a `why` that is null or undefined, but not for an empty string.
  const t = useTexts();
  return (
    <View style={styles.page}>
      <View style={styles.body}>
        <Illustration name="offline" />
        <Text size={20} bold align="center">
          {why ?? t('error.loadFail')}
        </Text>
        {reason !== undefined && (
          <Text size={14} dim align="center">
            {whyFailed(reason)}
          </Text>
        )}
      </View>
      {onRetry && (
        <Footer plain>
          <Button onPress={onRetry}>{t('common_try_again')}</Button>
        </Footer>
      )}
    </View>
  );
}

/**
 * Page and body both grow: the body takes up the spare height, which pushes the footer to the
 * bottom.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingTop: 20,
    paddingHorizontal: pageMargin,
  },
});
