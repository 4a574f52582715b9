/*
 * Draws a centred placeholder: a picture, then an optional title and an optional message, all
 * inside one pressable area. An empty string counts as absent, just as undefined does, so it
 * leaves no blank line behind.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Illustration } from '../../core/ui/Illustration';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { colors } from '../colors';

/** Says why there is nothing to see; the whole view can be pressed. */
export function Empty({
  title,
  message,
  picture = <Illustration name="empty" />,
  onPress,
  style,
}: {
  title?: string;
  message?: string;
  /**
   * Leaving it out gives the default illustration, while null draws no picture.
   */
  picture?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <Touchable onPress={onPress} style={[styles.empty, style]}>
      {picture}
      {title ? (
        <Text size={15} align="center" color={colors.tip}>
          {title}
        </Text>
      ) : null}
      {message ? (
        <Text size={13} align="center" color={colors.subText}>
          {message}
        </Text>
      ) : null}
    </Touchable>
  );
}

/**
 * It grows into the height its parent has to spare and takes at least 320 where there is none.
 */
const styles = StyleSheet.create({
  empty: {
    flexGrow: 1,
    minHeight: 320,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 37,
    paddingBottom: 48,
  },
});
