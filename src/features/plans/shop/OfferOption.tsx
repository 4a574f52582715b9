import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { product } from '../product';

/** One of several to choose from, in the colours of its level. */
export function OfferOption({
  level,
  chosen,
  onPress,
  elementId,
  style,
  children,
}: {
  level: string;
  chosen: boolean;
  onPress: () => void;
  elementId?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const { goodsSelect, goodsBackGround } = product().paintOf(level);
  const paint = { borderColor: goodsSelect, backgroundColor: goodsBackGround };
  return (
    <Touchable
      role="radio"
      aria-checked={chosen}
      // Comparing prices is no double press.
      throttle={false}
      onPress={onPress}
      elementId={elementId}
      style={[styles.option, chosen && paint, style]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: {
    minHeight: 52,
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: colors.secondaryBorder,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
});
