import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { GlyphPicture } from '../components/GlyphPicture';
import type { Picture } from './share';

/** Something that the user may do with somebody else's device: one of three beside each other. */
export function RightTile({ title, picture }: { title: string; picture: Picture }) {
  return (
    <View style={styles.item}>
      <GlyphPicture {...picture} size={60} />
      <Text size={12} align="center" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { width: '33.3%', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  title: { lineHeight: 16 },
});
