import { StyleSheet, View } from 'react-native';
import { Illustration } from '../../core/ui/Illustration';
import { Text } from '../../core/ui/Text';
import { pageMargin, useWindow } from '../../core/ui/window';
import { whyFailed } from '../failures';
import { useTexts } from '../texts';
import { Button } from './Button';

/** Takes the place of what could not be loaded. */
export function LoadFailure({ reason, onRetry }: { reason?: unknown; onRetry?: () => void }) {
  const t = useTexts();
  const { bottom } = useWindow();
  return (
    <View style={[styles.page, { paddingBottom: 40 + bottom }]}>
      <View style={styles.body}>
        <Illustration name="offline" />
        <Text size={20} bold align="center">
          {t('error.loadFail')}
        </Text>
        {reason !== undefined && (
          <Text size={14} dim align="center">
            {whyFailed(reason)}
          </Text>
        )}
      </View>
      {onRetry && <Button onPress={onRetry}>{t('common_try_again')}</Button>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 32, paddingTop: 20, paddingHorizontal: pageMargin },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
});
