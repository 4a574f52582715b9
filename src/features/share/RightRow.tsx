import { StyleSheet, View } from 'react-native';
import { record } from '../../core/shell/record';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture } from '../../device/components/GlyphPicture';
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
      <Icon
        name={chosen ? 'checked' : 'unchecked'}
        size={21}
        color={chosen ? [fixed ? theme.outline : theme.primary] : theme.outline}
      />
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
