import { StyleSheet, View } from 'react-native';
import { record } from '../../core/shell/record';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture } from '../../device/components/GlyphPicture';
import { Tick } from '../../device/components/Tick';
import type { Right } from './rights';

interface RightRowProps {
  right: Right;
  chosen: boolean;
  onPress: () => void;
}

export function RightRow({ right: { name, about, picture, fixed }, chosen, onPress }: RightRowProps) {
  const theme = useTheme();
  return (
    <Touchable
      role="checkbox"
      aria-checked={chosen}
      label={name}
      disabled={fixed}
      onPress={onPress}
      elementId="deviceshareTQ_checkPermissions_101008"
      style={styles.row}
    >
      <Tick chosen={chosen} fixed={fixed} />
      {!record().brand && <GlyphPicture {...picture} size={44} />}
      <View style={styles.words}>
        <Text size={15}>{name}</Text>
        <Text size={12} color={theme.subText} numberOfLines={3} style={styles.about}>
          {about}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  words: { flex: 1, gap: 3 },
  about: { lineHeight: 17 },
});
