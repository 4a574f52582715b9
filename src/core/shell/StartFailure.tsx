/*
 * Offers two ways on after a failed start: `onTryAgain` runs it again, and the record's `leave`
 * closes the module. `ModuleRoot` falls back to this view where the record names no `Opening`.
 */
import { StyleSheet } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { EmptyView } from '../ui/EmptyView';
import { Illustration } from '../ui/Illustration';
import { Text } from '../ui/Text';
import { Touchable } from '../ui/Touchable';
import { useTheme } from '../ui/theme';
import { type OpeningProps, record } from './record';

/** Stands in for the first screen when the host did not answer what the module cannot do without. */
export function StartFailure({ failed, onTryAgain }: OpeningProps) {
  const t = useTexts();
  const theme = useTheme();
  // The view is also mounted while the start is still running, and then draws nothing. The hooks
  // stay above this return because React needs them called in the same order on each render.
  if (!failed) return null;
  return (
    <EmptyView
      picture={<Illustration name="offline" />}
      title={t('common_start_failed')}
      style={{ backgroundColor: theme.surface }}
    >
      <Touchable onPress={onTryAgain} style={[styles.button, { backgroundColor: theme.primary }]}>
        <Text bold color={theme.onPrimary}>
          {t('common_try_again')}
        </Text>
      </Touchable>
      <Touchable onPress={record().leave} style={styles.button}>
        <Text dim>{t('common_close')}</Text>
      </Touchable>
    </EmptyView>
  );
}

/**
 * A radius of 22 is half the minimum height of 44, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  button: { minWidth: 200, minHeight: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
