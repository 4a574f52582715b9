/*
 * Puts a small round picture before one dim text, which the caller passes as a finished string.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { GlyphPicture } from '../components/GlyphPicture';

/** By whom a device is shared with the user. */
export function OwnerLine({ picture, children }: { picture?: string; children: string }) {
  return (
    <View style={styles.owner}>
      <GlyphPicture uri={picture} name="defaultUserIcon" glyph="person" size={15} round />
      <Text size={13} dim style={styles.words}>
        {children}
      </Text>
    </View>
  );
}

/**
 * Text in a row doesn't shrink by default; flexShrink makes a long line wrap beside the picture
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  owner: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flexShrink: 1 },
});
