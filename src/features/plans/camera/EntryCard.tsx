import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import type { PictureName } from '../../../pictures/names';
import { BlockTitle } from '../BlockTitle';
import { type GuidePart, GuideTarget } from './guideTargets';

/** Leads to something that a plan brings, and says what that is. */
export function EntryCard({
  part,
  picture,
  title,
  children,
  busy = false,
  onPress,
  elementId,
}: {
  part: GuidePart;
  picture: PictureName;
  title: string;
  children: string;
  busy?: boolean;
  onPress: () => void;
  elementId?: string;
}) {
  return (
    <GuideTarget part={part}>
      <Card onPress={onPress} disabled={busy} aria-busy={busy} elementId={elementId} style={styles.card}>
        <Image name={picture} size={36} fallback={null} />
        <View style={styles.words}>
          <BlockTitle arrow busy={busy}>
            {title}
          </BlockTitle>
          <Text size={13} dim style={styles.description}>
            {children}
          </Text>
        </View>
      </Card>
    </GuideTarget>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
  description: { lineHeight: 18 },
});
