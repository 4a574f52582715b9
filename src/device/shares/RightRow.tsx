/*
 * Shows one right as a checkbox row with a tick, its picture, its name and what it is about. The
 * row keeps no state: the caller holds the choice, hears of a press through onPress and passes the
 * new value back as chosen.
 */
import { StyleSheet, View } from 'react-native';
import { record } from '../../core/shell/record';
import { GlyphPicture } from '../components/GlyphPicture';
import { ListItem } from '../components/ListItem';
import { Tick } from '../components/Tick';
import type { Right } from './share';

interface RightRowProps {
  right: Right;
  chosen: boolean;
  onPress: () => void;
}

export function RightRow({ right: { name, about, picture, fixed }, chosen, onPress }: RightRowProps) {
  // A fixed right is disabled, so its choice can't be changed here, and the tick is told so as
  // well. Builds with a brand show the tick without the picture.
  return (
    <ListItem
      role="checkbox"
      aria-checked={chosen}
      disabled={fixed}
      onPress={onPress}
      elementId="deviceshareTQ_checkPermissions_101008"
      picture={
        <View style={styles.marks}>
          <Tick chosen={chosen} fixed={fixed} />
          {!record().brand && <GlyphPicture {...picture} size={40} />}
        </View>
      }
      subtitle={about}
      noArrow
    >
      {name}
    </ListItem>
  );
}

const styles = StyleSheet.create({ marks: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
