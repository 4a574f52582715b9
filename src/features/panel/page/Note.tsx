import { StyleSheet } from 'react-native';
import { fontScale } from '../../../core/ui/fontSize';
import { Spinner } from '../../../core/ui/Spinner';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { useOnline } from '../panel';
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

/** Stands for what the user may not see or do. */
export function Forbidden({ children }: { children?: string }) {
  const t = useTexts();
  return <Note>{children || t('panel:noRights')}</Note>;
}

/** Stands for a value that is on its way from the device, or to it. */
export function Waiting() {
  const t = useTexts();
  return <Spinner size={20} label={t('component:loading')} />;
}

/** Stands for a value that could not be read. A press asks for it again, unless the device is away. */
export function Unread({ onPress }: { onPress: () => void }) {
  const t = useTexts();
  if (!useOnline()) return <Note />;
  return (
    <Touchable onPress={onPress} label={t('common_tap_to_retry')} hitSlop={12}>
      <Note />
    </Touchable>
  );
}

const styles = StyleSheet.create({ note: { flexShrink: 1 } });
