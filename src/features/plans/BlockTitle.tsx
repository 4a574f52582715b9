import { StyleSheet, View } from 'react-native';
import { Chevron } from '../../core/ui/Chevron';
import { Text } from '../../core/ui/Text';

interface BlockTitleProps {
  children: string;
  /** The card leads on. */
  arrow?: boolean;
  /** It was pressed, and where it leads is still being found out. */
  busy?: boolean;
}

/** The title of a card. */
export function BlockTitle({ children, arrow = false, busy }: BlockTitleProps) {
  return (
    <View style={styles.title}>
      <Text bold role="heading" style={styles.words}>
        {children}
      </Text>
      {arrow && <Chevron busy={busy} />}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, lineHeight: 22 },
});
