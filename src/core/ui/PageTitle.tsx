import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { pageMargin } from './window';

interface PageTitleProps {
  children: string;
  note?: string;
  /** Follows the words. */
  mark?: ReactNode;
}

/** What a page is about, in large letters under its header. */
export function PageTitle({ children, note, mark }: PageTitleProps) {
  return (
    <View style={styles.title}>
      <View style={styles.line}>
        <Text size={26} bold role="heading" style={styles.words}>
          {children}
        </Text>
        {mark}
      </View>
      {note && (
        <Text size={14} dim style={styles.note}>
          {note}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: pageMargin, paddingTop: 8, paddingBottom: 20, gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  words: { flexShrink: 1, lineHeight: 32 },
  note: { lineHeight: 20 },
});
