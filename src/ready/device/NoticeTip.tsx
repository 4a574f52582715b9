/*
 * Slides a pressable strip in below the header, once, when it mounts. A single animated value
 * running from 0 to 1 drives both opacity and offset, so the two stay in step. Nothing here
 * decides whether a report is unread: the parent does so by mounting and unmounting the strip,
 * which then goes without an animation.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { glide } from '../../core/ui/motion';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { headerHeight, useWindow } from '../../core/ui/window';
import { useTexts } from './texts';

/** Comes down under the header while something that a device has reported is unread. */
export function NoticeTip({ onPress }: { onPress: () => void }) {
  const theme = useTheme();
  const t = useTexts();
  const { top } = useWindow();
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    glide(shown, 1).start();
  }, [shown]);
  // The offset equals the button's minimum height: at 0 the strip sits 36 above its place and is
  // invisible, at 0.5 it is 18 above and half opaque.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-36, 0] });
  return (
    <Animated.View
      style={[styles.strip, { top: top + headerHeight, opacity: shown, transform: [{ translateY }] }]}
    >
      <Touchable onPress={onPress} style={[styles.button, { backgroundColor: theme.primary }]}>
        <Text size={13} color={theme.onPrimary} align="center">
          {t('device_event')}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', start: 0, end: 0 },
  button: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 6 },
});
