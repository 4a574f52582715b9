import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { useTexts } from '../texts';

/** Stands where a value or a control would: what is missing there, or why. */
export function Note({ children = '--' }: { children?: string }) {
  const theme = useTheme();
  return (
    <Text size={13} color={theme.subText} numberOfLines={1}>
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
