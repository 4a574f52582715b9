/*
 * Draws a round track and over it an arc as long as the given share of the circumference, with the
 * children centred on top.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '../../../core/ui/theme';

const size = 240;
const width = 10;
/**
 * A stroke lies half on each side of its path, so the radius is 115 and the outer edge just
 * touches the square of 240.
 */
const radius = (size - width) / 2;
/**
 * About 722.6. A share of 0.25 makes a dash of about 180.6, followed by a gap of a full round so
 * that no second dash appears. Shares above 1 are cut to 1, and 0 draws no arc, since the round
 * caps would leave a dot.
 */
const around = 2 * Math.PI * radius;

/** A ring of which a share is left, from 0 to 1. What it is about stands inside. */
export function Ring({ share, color, children }: { share: number; color?: string; children: ReactNode }) {
  const theme = useTheme();
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: width };
  return (
    <View style={styles.ring}>
      <Svg width={size} height={size} style={styles.drawing} aria-hidden>
        <Circle {...circle} stroke={theme.tile} />
        {share > 0 && (
          <Circle
            {...circle}
            stroke={color ?? theme.primary}
            strokeLinecap="round"
            strokeDasharray={[around * Math.min(share, 1), around]}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 2 * width,
  },
  // It begins at the top.
  drawing: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
});
