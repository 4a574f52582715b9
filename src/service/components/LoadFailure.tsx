import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useWindow } from '../../core/ui/window';
import { colors } from '../colors';
import { useTexts } from '../texts';
import { Button } from './Button';

/** Takes the place of what could not be loaded. */
export function LoadFailure({ info, onRetry }: { info?: string; onRetry?: () => void }) {
  const t = useTexts();
  const { bottom } = useWindow();
  return (
    <View style={[styles.page, { paddingBottom: 40 + bottom }]}>
      <View style={styles.body}>
        <Icon name="failure" size={74} />
        <Text size={20} bold color={colors.text} align="center">
          {info ?? t('error.loadFail')}
        </Text>
      </View>
      {onRetry && <Button onPress={onRetry}>{t('error.retry')}</Button>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 20, paddingHorizontal: 37, backgroundColor: colors.white },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
});
