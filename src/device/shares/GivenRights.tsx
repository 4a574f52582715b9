/*
 * Shows a titled card with a decoration in its corner and the rights as pictures with names, in
 * the order of the array. It holds no state and takes no presses. With no rights, the title stands
 * alone.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../core/ui/Card';
import { FitText } from '../../core/ui/FitText';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { pageMargin } from '../../core/ui/window';
import { GlyphPicture } from '../components/GlyphPicture';
import type { Right } from './share';

interface GivenRightsProps {
  title: string;
  rights: Right[];
}

/** What the user may do with somebody else's device, three rights beside each other. */
export function GivenRights({ title, rights }: GivenRightsProps) {
  // The decoration comes first so that the title and the rights are drawn over it. Being absolute,
  // it takes no room in the column.
  return (
    <Card style={styles.card}>
      <Image name="permissionBG" size={96} mirrors fallback={null} style={styles.decoration} />
      <Text size={17} bold role="heading">
        {title}
      </Text>
      <View style={styles.rights}>
        {rights.map(({ id, name, picture }) => (
          <View key={id} style={styles.right}>
            <GlyphPicture {...picture} size={60} />
            <FitText lines={3} size={12} align="center" style={styles.name}>
              {name}
            </FitText>
          </View>
        ))}
      </View>
    </Card>
  );
}

/**
 * Three times 33.3% is 99.9%, so three rights fit a row and a fourth wraps to the next; 33.4%
 * would already push out the third. The margin of -12 takes back most of the card's padding of 16
 * and leaves 4 at the sides.
 */
const styles = StyleSheet.create({
  card: { marginVertical: pageMargin, padding: 16, gap: 20 },
  decoration: { position: 'absolute', top: 0, end: 0 },
  // Long words need the room beside the outer ones, too.
  rights: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 18, marginHorizontal: -12 },
  right: { width: '33.3%', alignItems: 'center', gap: 8, paddingHorizontal: 2 },
  name: { lineHeight: 16 },
});
