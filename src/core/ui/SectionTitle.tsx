import { StyleSheet } from 'react-native';
import { Text } from './Text';
import { useTheme } from './theme';
import { pageMargin } from './window';

/** What the card below it holds. */
export function SectionTitle({ children }: { children: string }) {
  const { subText } = useTheme();
  return (
    <Text size={13} color={subText} role="heading" style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: pageMargin + 4, marginBottom: 8 } });
