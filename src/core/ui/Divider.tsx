import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from './theme';

/** Between rows it begins where their words do; across a whole card it parts two subjects. */
export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const theme = useTheme();
  return <View style={[styles.divider, { backgroundColor: theme.line }, style]} />;
}

const styles = StyleSheet.create({ divider: { height: StyleSheet.hairlineWidth } });
