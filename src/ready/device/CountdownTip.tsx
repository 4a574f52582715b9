import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { timeParts, toSeconds, useCountDown } from '../../core/screen/useCountDown';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from './texts';

interface CountdownTipProps {
  /** When the device switches itself, in ms. Nothing is shown without it, nor once it has passed. */
  until?: number;
  isOn: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says how long it takes until a device switches itself on or off. */
export function CountdownTip({ until, isOn, style }: CountdownTipProps) {
  const theme = useTheme();
  const t = useTexts();
  const left = useCountDown(until, toSeconds);
  if (left === 0) return null;
  const { minutes, seconds } = timeParts(left);
  const time = { hours: Math.floor(left / 3_600_000), minutes, seconds };
  return (
    <View role="timer" style={[styles.tip, { backgroundColor: theme.field }, style]}>
      <Icon name="countdown" size={18} />
      <Text size={13} style={styles.words}>
        {t(isOn ? 'device_turns_off' : 'device_turns_on', time)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    minHeight: 40,
    borderRadius: 20,
    paddingHorizontal: 18,
    paddingVertical: 6,
  },
  // Digits of one width keep the countdown from trembling.
  words: { flexShrink: 1, fontVariant: ['tabular-nums'] },
});
