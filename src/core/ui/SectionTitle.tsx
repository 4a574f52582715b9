import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from './Text';
import { useTheme } from './theme';
import { pageMargin } from './window';

/** What the card below it holds. */
export function SectionTitle({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  const { subText } = useTheme();
  return (
    <Text size={13} color={subText} role="heading" style={[styles.title, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: pageMargin + 4, marginBottom: 8 } });
