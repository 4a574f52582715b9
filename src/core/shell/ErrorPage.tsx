import { StyleSheet, View } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { HeaderBar } from '../ui/HeaderBar';
import { Illustration } from '../ui/Illustration';
import { Text } from '../ui/Text';
import { useTheme } from '../ui/theme';
import { record } from './record';

/** Takes the place of screens that cannot be drawn. The way back leads out of the module. */
export function ErrorPage() {
  const t = useTexts();
  const theme = useTheme();
  const { leave, leaveFailed = leave } = record();
  return (
    <View style={[styles.page, { backgroundColor: theme.surface }]}>
      <HeaderBar
        title={t('common_error_title')}
        backLabel={t('common_back')}
        onBack={() => leaveFailed().catch(() => undefined)}
      />
      <View style={styles.content}>
        <Illustration name="offline" width={180} />
        <Text size={16} align="center" color={theme.subText}>
          {t('common_error_content')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
});
