import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';

export function Card({ style, ...rest }: TouchableProps) {
  const theme = useTheme();
  return <Touchable {...rest} style={[styles.card, { backgroundColor: theme.surface }, style]} />;
}

const styles = StyleSheet.create({ card: { margin: 15, padding: 15, borderRadius: 10 } });
