import { StyleSheet } from 'react-native';
import { dress } from '../../../core/language/texts';
import { Text } from '../../../core/ui/Text';
import { product } from '../product';

/** How long the service has been with the user, in a text that marks the number. */
export function DaysTogether({ children, level }: { children: string; level?: string }) {
  const color = product().paintOf(level).strategyAccompany;
  return (
    <Text size={13} dim align="center" style={styles.days}>
      {dress(children, <Text size={15} bold color={color} />)}
    </Text>
  );
}

const styles = StyleSheet.create({ days: { paddingHorizontal: 24, paddingTop: 8, lineHeight: 20 } });
