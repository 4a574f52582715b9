import { StyleSheet, View } from 'react-native';
import { Chevron } from '../../core/ui/Chevron';
import { Text } from '../../core/ui/Text';

/** The title of a card. With an arrow, the card leads on. */
export function BlockTitle({ children, arrow = false }: { children: string; arrow?: boolean }) {
  return (
    <View style={styles.title}>
      <Text bold role="heading" style={styles.words}>
        {children}
      </Text>
      {arrow && <Chevron />}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, lineHeight: 22 },
});
