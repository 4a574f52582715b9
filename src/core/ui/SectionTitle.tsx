import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from './Text';
import { pageMargin } from './window';

/** What the card below it holds. */
export function SectionTitle({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text size={13} dim role="heading" style={[styles.title, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: pageMargin + 4, marginBottom: 8 } });
