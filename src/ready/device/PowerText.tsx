/*
 * Draws the word for on or off turned a quarter to the left, in a colour that follows the state.
 * Font scaling is off because the box has a fixed size that larger letters would outgrow.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from './texts';

/** Says in large letters, written upwards, whether a device is on. */
export function PowerText({ isOn, style }: { isOn: boolean; style?: StyleProp<ViewStyle> }) {
  const theme = useTheme();
  const t = useTexts();
  return (
    <View style={[styles.box, style]}>
      <Text
        size={84}
        bold
        align="center"
        color={isOn ? theme.primary : theme.off}
        allowFontScaling={false}
        style={styles.word}
      >
        {t(isOn ? 'device_on' : 'device_off')}
      </Text>
    </View>
  );
}

/**
 * Turning does not change the layout: the word is laid out 260 wide, and the box has the swapped
 * measure, 260 high, to hold it once turned.
 */
const styles = StyleSheet.create({
  box: { width: 90, height: 260, alignItems: 'center', justifyContent: 'center' },
  word: { width: 260, lineHeight: 90, transform: [{ rotate: '-90deg' }] },
});
