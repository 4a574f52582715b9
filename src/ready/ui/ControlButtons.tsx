import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';

export interface ControlButton {
  name: string;
  icon: GlyphName;
  onPress: () => void;
  /** For a button that switches the device: whether that is on. */
  isOn?: boolean;
  /** The drawing's, and that of a button that is off. */
  color?: string;
  inactiveColor?: string;
  /** No ring around it while it is off. */
  noBorder?: boolean;
}

/** Round buttons beside each other: at the foot of a device's page, or on a sheet. */
export function ControlButtons({
  buttons,
  style,
}: {
  buttons: readonly ControlButton[];
  style?: StyleProp<ViewStyle>;
}) {
  const theme = useTheme();
  return (
    <View style={[styles.row, style]}>
      {buttons.map(({ name, icon, onPress, isOn, color, inactiveColor, noBorder }) => {
        const disc = isOn !== undefined && {
          borderWidth: isOn || noBorder ? 0 : 1,
          borderColor: theme.outline,
          backgroundColor: isOn ? theme.primary : undefined,
        };
        const ink = isOn === false ? inactiveColor : color;
        return (
          <Touchable
            key={name}
            role={isOn === undefined ? 'button' : 'switch'}
            aria-checked={isOn}
            onPress={onPress}
            style={styles.button}
          >
            <View style={[styles.disc, disc]}>
              <Icon name={icon} size={26} color={ink ?? (isOn ? theme.onPrimary : theme.text)} />
            </View>
            <Text size={12} align="center">
              {name}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  button: { flex: 1, maxWidth: 120, alignItems: 'center', gap: 8 },
  disc: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
});
