/*
 * Lists the notes as small paragraphs in a tinted box, in the order given.
 */
import { StyleSheet, View } from 'react-native';
import { cardRadius } from '../../core/ui/Card';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';

/** What an owner should know before sharing. */
export function PrivacyNotes({ notes }: { notes: string[] }) {
  const theme = useTheme();
  // The text of a note is its key, so two equal notes would clash. An empty list still draws the
  // box, 32 high from its padding alone.
  return (
    <View style={[styles.box, { backgroundColor: theme.tile }]}>
      {notes.map((note) => (
        <Text key={note} size={12} style={styles.note}>
          {note}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: pageMargin, borderRadius: cardRadius, padding: 16, gap: 6 },
  note: { lineHeight: 17, opacity: 0.7 },
});
