import { useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInFront } from '../../../../core/screen/useInFront';
import { Icon } from '../../../../core/ui/Icon';
import { useTheme } from '../../../../core/ui/theme';
import { useOnline } from '../../panel';
import { useTexts } from '../../texts';
import { createSteering, type Direction } from './steering';

/** A disc of three equal parts, one for each way that the robot can go. */
export function SteeringPad({ size }: { size: number }) {
  const t = useTexts();
  const theme = useTheme();
  const [pressed, setPressed] = useState<Direction>();
  const [steering] = useState(() => createSteering(setPressed));
  // A finger that still holds a direction steers no robot that has left, nor one that comes back.
  useInFront(() => steering.stop, useOnline());

  const ways: { direction: Direction; label: string; part: ViewStyle; arrow: ViewStyle }[] = [
    {
      direction: 'left',
      label: t('robot:left'),
      part: { left: 0, top: 0, width: size / 2, height: size },
      arrow: { left: '14%', top: '58%', transform: [{ rotate: '-90deg' }] },
    },
    {
      direction: 'right',
      label: t('robot:right'),
      part: { left: size / 2, top: 0, width: size / 2, height: size },
      arrow: { right: '14%', top: '58%', transform: [{ rotate: '90deg' }] },
    },
    { direction: 'forward', label: t('robot:forward'), part: upperThird(size), arrow: styles.upperArrow },
  ];

  return (
    <View style={[styles.pad, { width: size, height: size, backgroundColor: theme.surface }]}>
      <View style={[styles.disc, { borderRadius: size / 2 }]}>
        {ways.map(({ direction, label, part }) => (
          <Pressable
            key={direction}
            role="button"
            accessibilityLabel={label}
            onPressIn={() => steering.press(direction)}
            onPress={() => steering.tap(direction)}
            onLongPress={() => steering.hold(direction)}
            onPressOut={steering.release}
            // VoiceOver would tap the middle of a part, which the disc may cut off.
            onAccessibilityTap={() => steering.tap(direction)}
            style={[
              styles.part,
              part,
              {
                borderColor: theme.page,
                backgroundColor: direction === pressed ? theme.primary : theme.surface,
              },
            ]}
          />
        ))}
      </View>
      {ways.map(({ direction, arrow }) => (
        <View key={direction} pointerEvents="none" style={[styles.arrow, arrow]}>
          <Icon name="up" size={36} color={direction === pressed ? theme.onPrimary : theme.text} />
        </View>
      ))}
      <View pointerEvents="none" style={[styles.hub, { backgroundColor: theme.page }]}>
        <Icon name="vacuum" size={size * 0.16} color={theme.primary} />
      </View>
    </View>
  );
}

/** A square on its corner, made so wide that the corner opens by a third of a circle, in the middle of the disc. */
function upperThird(size: number): ViewStyle {
  const side = size / Math.SQRT2;
  return {
    left: (size - side) / 2,
    top: -side / 2,
    width: side,
    height: side,
    transform: [{ scaleX: Math.sqrt(3) }, { rotate: '45deg' }],
  };
}

const styles = StyleSheet.create({
  pad: { alignSelf: 'center', borderRadius: 999, boxShadow: '0 4px 16px rgba(0,0,0,0.06)' },
  disc: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  part: { position: 'absolute', borderWidth: 1.5 },
  arrow: { position: 'absolute' },
  upperArrow: { top: '9%', alignSelf: 'center' },
  hub: {
    position: 'absolute',
    start: '35%',
    top: '35%',
    width: '30%',
    height: '30%',
    borderRadius: 999,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
