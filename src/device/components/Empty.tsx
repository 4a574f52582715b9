import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Illustration } from '../../core/ui/Illustration';
import { Label } from '../../core/ui/Label';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from '../texts';

export interface EmptyProps {
  /** On a failure, why it failed, where the network is not to blame. */
  title?: ReactNode;
  message?: string;
  /** Drawn in place of the kit's own picture. */
  picture?: ReactNode;
  /** The content could not be loaded; with `onPress` a tap tries again. */
  failed?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says why there is nothing to see. */
export function Empty({ title, message, picture, failed = false, onPress, style }: EmptyProps) {
  const theme = useTheme();
  const t = useTexts();
  return (
    <Touchable onPress={onPress} style={[styles.empty, style]}>
      {picture ?? <Illustration name={failed ? 'offline' : 'empty'} />}
      <Label size={15} align="center">
        {failed ? (title ?? t('component:network_error')) : title}
      </Label>
      {failed && onPress && (
        <Text size={15} align="center" color={theme.link}>
          {t('common_tap_to_reload')}
        </Text>
      )}
      <Label size={13} align="center" color={theme.subText}>
        {message}
      </Label>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  empty: {
    flexGrow: 1,
    minHeight: 320,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 32,
    paddingBottom: 48,
  },
});
