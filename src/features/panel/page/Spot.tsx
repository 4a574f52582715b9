import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../../../core/ui/Touchable';
import type { Standing } from '../rights';

interface SpotProps {
  place: ViewStyle;
  standing: Standing;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The place of a widget on its page. What is hidden stays there unseen, since cells in it may read what rules wait for. */
export function Spot({ place, standing, onPress, style, children }: SpotProps) {
  const isFree = standing === 'free';
  const shown = [style, place, standing === 'grey' && styles.grey, standing === 'hidden' && styles.hidden];
  if (!onPress || !isFree) {
    return (
      <View pointerEvents={isFree ? undefined : 'none'} style={shown}>
        {children}
      </View>
    );
  }
  return (
    <Touchable onPress={onPress} pressedOpacity={1} style={shown}>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({ grey: { opacity: 0.6 }, hidden: { display: 'none' } });
