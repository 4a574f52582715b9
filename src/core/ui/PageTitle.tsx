import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { useTheme } from './theme';
import { pageMargin } from './window';

/** What a page is about, in large letters under its header. */
export function PageTitle({ children, note }: { children: string; note?: string }) {
  const theme = useTheme();
  return (
    <View style={styles.title}>
      <Text size={26} bold role="heading" style={styles.words}>
        {children}
      </Text>
      {note && (
        <Text size={14} color={theme.subText} style={styles.note}>
          {note}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: pageMargin, paddingTop: 8, paddingBottom: 20, gap: 8 },
  words: { lineHeight: 32 },
  note: { lineHeight: 20 },
});
