import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { useTexts } from '../../service/texts';

export interface Price {
  symbol: string;
  amount: number | string;
  /** What it would cost otherwise. */
  struck?: number | string;
}

/** What a press on a way to pay will cost. */
export function PriceRow({ price, color = colors.theme }: { price: Price; color?: string }) {
  const t = useTexts();
  const { symbol, amount, struck } = price;
  return (
    <View style={styles.row}>
      <Text size={14}>{t('good.total')}</Text>
      <Text size={26} bold color={color} style={styles.amount}>
        <Text bold color={color}>
          {symbol}
        </Text>
        {amount}
      </Text>
      {struck !== undefined && (
        <Text
          size={13}
          dim
          aria-label={t('good.formerPrice', { price: `${symbol}${struck}` })}
          style={styles.struck}
        >
          {symbol}
          {struck}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  amount: { flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
});
