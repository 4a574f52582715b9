import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../../../core/ui/Touchable';
import { whenFree } from '../locks';
import type { NodeSpot } from './useNode';

interface SpotProps extends NodeSpot, Touches {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The place of a widget on its page. What is hidden stays there unseen, since cells in it may read what rules wait for. */
export function Spot({ style, children, ...spot }: SpotProps) {
  const { place, standing } = spot;
  return (
    <Touchable
      {...touchesOf(spot)}
      pressedOpacity={1}
      style={[style, place, standing === 'grey' && styles.grey, standing === 'hidden' && styles.hidden]}
    >
      {children}
    </Touchable>
  );
}

export interface Touches {
  /** Only what is free takes it. */
  onPress?: () => void;
  isControl?: boolean;
}

/**
 * What is locked keeps the touches that it doesn't take from whatever lies beneath or around it; so does a control, which
 * may be busy.
 */
export const touchesOf = ({ node, standing, isControl, onPress }: NodeSpot & Touches) =>
  ({
    onPress: standing === 'free' && onPress ? whenFree(node, onPress) : undefined,
    pointerEvents: standing === 'free' ? undefined : 'box-only',
    onStartShouldSetResponder: standing !== 'free' || isControl ? () => true : undefined,
  }) as const;

const styles = StyleSheet.create({ grey: { opacity: 0.6 }, hidden: { display: 'none' } });
