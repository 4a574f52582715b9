/*
 * Draws the row of tabs above an order list, one for each entry of orderTabs. It keeps no state:
 * the caller hands in the chosen tab, a press goes back through onChoose, and the row changes only
 * when a new tab comes in.
 */
import { StyleSheet, View } from 'react-native';
import { FitText } from '../../core/ui/FitText';
import { Touchable } from '../../core/ui/Touchable';
import { colors } from '../../service/colors';
import { useTexts } from '../../service/texts';
import { type OrderTab, orderTabs } from './useOrderPages';

export function OrderTabs({
  tab,
  onChoose,
  idPrefix,
}: {
  tab: OrderTab;
  /**
   * Called at a press on the chosen tab too, as nothing here compares the two.
   */
  onChoose: (tab: OrderTab) => void;
  idPrefix: string;
}) {
  const t = useTexts();
  return (
    <View role="tablist" style={styles.tabs}>
      {orderTabs.map((name) => {
        // Marks one tab at most. The mark below the text keeps its 10 by 3 points on the others
        // and merely lacks a colour, so nothing moves when the choice does.
        const active = name === tab;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={active}
            // Going back and forth quickly is no double press.
            throttle={false}
            onPress={() => onChoose(name)}
            elementId={`${idPrefix}_tab_763468`}
            style={styles.tab}
          >
            <FitText size={14} bold={active} align="center" color={active ? colors.text : colors.tip}>
              {t(`myService.order.${name}`)}
            </FitText>
            <View style={[styles.mark, active && styles.active]} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: colors.white, paddingHorizontal: 8 },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 4,
  },
  mark: { width: 10, height: 3, borderRadius: 2 },
  active: { backgroundColor: colors.theme },
});
