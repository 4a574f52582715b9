/*
 * Lays one dashed circle per trouble over a grey ring. Each circle has a single dash as long as
 * its share, moved on by the lengths of all before it, and the sum stands in the middle.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import type { Trouble } from './troubles';

const size = 180;
const width = 14;
/**
 * A stroke lies half on each side of its radius, so 83 plus 7 reaches exactly the edge at 90.
 */
const radius = (size - width) / 2;
const round = 2 * Math.PI * radius;

/** How much each kind of trouble has of all. */
export function TroubleRing({ troubles }: { troubles: readonly Trouble[] }) {
  const t = useTexts();
  const total = troubles.reduce((sum, { value }) => sum + value, 0);
  // Grows while the circles are mapped, so they must be visited in order.
  let before = 0;
  return (
    <View style={styles.ring}>
      <Svg width={size} height={size} style={styles.turned} aria-hidden>
        <Circle {...place} stroke={colors.tertiaryBg} />
        {troubles.map(({ text, color, value }) => {
          // The whole ring is about 521.5 long. Values of 3 and 1 give 391.1 and 130.4, so the
          // second arc starts at 391.1. With a total of 0 this is NaN, but then no value is above
          // 0 and nothing is drawn with it.
          const length = (round * value) / total;
          const start = before;
          // The full length counts here, though the dash is drawn 3 shorter to leave a gap.
          before += length;
          return (
            value > 0 && (
              <Circle
                key={text}
                {...place}
                stroke={color}
                strokeDasharray={[Math.max(length - 3, 1), round]}
                strokeDashoffset={-start}
              />
            )
          );
        })}
      </Svg>
      <View style={styles.middle}>
        <Text size={13} dim align="center">
          {t('good.total')}
        </Text>
        <Text size={38} bold align="center">
          {total}
        </Text>
      </View>
    </View>
  );
}

const place = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' };

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  // A circle begins at three o'clock.
  turned: { transform: [{ rotate: '-90deg' }] },
  middle: { position: 'absolute' },
});
