import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../../../core/ui/Touchable';
import { whenFree } from '../locks';
import type { Standing } from '../rights';
import type { NodeSpot } from './useNode';

interface SpotProps extends NodeSpot {
  isControl?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The place of a widget on its page. What is hidden stays there unseen, since cells in it may read what rules wait for. */
export function Spot({ node, place, standing, isControl, onPress, style, children }: SpotProps) {
  const shown = [style, place, standing === 'grey' && styles.grey, standing === 'hidden' && styles.hidden];
  if (!onPress || standing !== 'free') {
    return (
      <View {...touchesOf(standing, isControl)} style={shown}>
        {children}
      </View>
    );
  }
  return (
    <Touchable onPress={whenFree(node, onPress)} pressedOpacity={1} style={shown}>
      {children}
    </Touchable>
  );
}

/**
 * What is locked keeps the touches that it doesn't take from whatever lies beneath or around it; so does a control, which
 * may be busy.
 */
export const touchesOf = (standing: Standing, isControl = false) =>
  ({
    pointerEvents: standing === 'free' ? undefined : 'box-only',
    onStartShouldSetResponder: standing !== 'free' || isControl ? () => true : undefined,
  }) as const;

const styles = StyleSheet.create({ grey: { opacity: 0.6 }, hidden: { display: 'none' } });
