import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { GlyphPicture } from '../../device/components/GlyphPicture';
import type { Tile } from './tiles';

/** One of three beside each other. */
export function PermissionItem({ title, picture }: Pick<Tile, 'title' | 'picture'>) {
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
