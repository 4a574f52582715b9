import { StyleSheet } from 'react-native';
import { fontScale } from '../../../core/ui/fontSize';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { useTexts } from '../texts';

/** What stands at the end of a row in the panel's own words: a value, or why there is none. */
export function Note({ children = '--' }: { children?: string }) {
  const theme = useTheme();
  return (
    <Text size={14} color={theme.subText} numberOfLines={Math.ceil(fontScale())} style={styles.note}>
      {children}
    </Text>
  );
}

/** Stands for a value that could not be read. A press asks for it again. */
export function Unread({ onPress }: { onPress: () => void }) {
  const t = useTexts();
  return (
    <Touchable onPress={onPress} label={t('common_tap_to_retry')} hitSlop={12}>
      <Note />
    </Touchable>
  );
}

const styles = StyleSheet.create({ note: { flexShrink: 1 } });
