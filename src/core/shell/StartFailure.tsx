import { StyleSheet, View } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { Illustration } from '../ui/Illustration';
import { Text } from '../ui/Text';
import { Touchable } from '../ui/Touchable';
import { useTheme } from '../ui/theme';
import { type OpeningProps, record } from './record';

/** Stands in for the first screen when the host did not answer what the module cannot do without. */
export function StartFailure({ failed, onTryAgain }: OpeningProps) {
  const t = useTexts();
  const theme = useTheme();
  if (!failed) return null;
  return (
    <View style={[styles.page, { backgroundColor: theme.surface }]}>
      <Illustration name="offline" />
      <Text align="center" style={styles.text}>
        {t('common_start_failed')}
      </Text>
      <Touchable onPress={onTryAgain} style={[styles.button, { backgroundColor: theme.primary }]}>
        <Text bold color={theme.onPrimary}>
          {t('common_try_again')}
        </Text>
      </Touchable>
      <Touchable onPress={record().leave} style={styles.button}>
        <Text color={theme.subText}>{t('common_close')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  text: { marginTop: 12, marginBottom: 16 },
  button: { minWidth: 200, minHeight: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
