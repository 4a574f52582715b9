import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { BlockTitle } from '../BlockTitle';

/** Leads to something that a plan brings, and says what that is. */
export function EntryCard({
  picture,
  title,
  children,
  busy = false,
  onPress,
  elementId,
}: {
  picture?: string;
  title: string;
  children: string;
  busy?: boolean;
  onPress: () => void;
  elementId?: string;
}) {
  return (
    <Card onPress={onPress} disabled={busy} aria-busy={busy} elementId={elementId} style={styles.card}>
      <Image name={picture} size={36} fallback={null} />
      <View style={styles.words}>
        <BlockTitle arrow>{title}</BlockTitle>
        <Text size={13} color={colors.subText} style={styles.description}>
          {children}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
  description: { lineHeight: 18 },
});
