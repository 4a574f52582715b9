import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from './texts';

interface DeviceTitleProps {
  name: string;
  isOnline: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A device's name behind a dot that says whether it can be reached. */
export function DeviceTitle({ name, isOnline, style }: DeviceTitleProps) {
  const theme = useTheme();
  const t = useTexts();
  return (
    <View style={[styles.title, style]}>
      <View
        accessible
        role="img"
        aria-label={t(isOnline ? 'device_online' : 'help:offlineTip')}
        style={[styles.dot, { backgroundColor: isOnline ? theme.success : theme.subText }]}
      />
      <Text role="heading" size={25} bold numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  dot: { width: 14, height: 14, borderRadius: 7 },
  name: { flexShrink: 1 },
});
