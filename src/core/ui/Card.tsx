import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';
import { useTheme } from './theme';

export function Card({ style, ...rest }: TouchableProps) {
  const theme = useTheme();
  return <Touchable {...rest} style={[styles.card, { backgroundColor: theme.surface }, style]} />;
}

const styles = StyleSheet.create({ card: { margin: 15, padding: 15, borderRadius: 10 } });
