import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';

/** Says at the top of a page what the user now has. */
export function SuccessTitle({ children, note }: { children: string; note?: string }) {
  return (
    <View style={styles.head}>
      <Icon name="success" size={28} />
      <View style={styles.words}>
        <Text size={22} bold role="heading" style={styles.title}>
          {children}
        </Text>
        {note && (
          <Text size={14} dim>
            {note}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: pageMargin },
  words: { flex: 1, gap: 4 },
  title: { lineHeight: 28 },
});
