import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { pageMargin } from '../../core/ui/window';
import { GlyphPicture } from '../components/GlyphPicture';

interface PersonTitleProps {
  picture?: string;
  name: string;
  account: string;
}

/** Whom a page is about. */
export function PersonTitle({ picture, name, account }: PersonTitleProps) {
  return (
    <View style={styles.person}>
      <GlyphPicture uri={picture} name="memberDefaultIcon" glyph="person" size={60} round />
      <View style={styles.names}>
        <Text size={22} bold role="heading">
          {name || account}
        </Text>
        {name && (
          <Text size={14} dim>
            {account}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: pageMargin,
    paddingVertical: 12,
  },
  names: { flex: 1, gap: 4 },
});
