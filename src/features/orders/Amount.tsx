/*
 * Shows an order's total, with the decimals split off so that they can be set smaller.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { money } from '../../service/amounts';
import { useTexts } from '../../service/texts';
import type { VasOrder } from '../payment/order';

/** What an order costs, its small change in smaller type. */
export function Amount({ order: { orderAmount, currencySymbol } }: { order: VasOrder }) {
  const t = useTexts();
  // At most two digits after a last point or comma count as change: "12.50" gives "12" and ".50",
  // while "1200" and "1.234" stay whole. A missing amount becomes "--".
  const [, units, change] = /^(.*?)([.,]\d{1,2})?$/.exec(String(orderAmount ?? '--')) ?? [];
  return (
    <View style={styles.row}>
      <Text size={13} dim>
        {t('good.total')}
      </Text>
      <Text size={20} bold>
        {money(currencySymbol, units)}
        {change && (
          <Text size={14} bold>
            {change}
          </Text>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 8 },
});
