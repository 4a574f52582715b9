import { StyleSheet, View } from 'react-native';
import { momentText } from '../../core/language/dates';
import { Card } from '../../core/ui/Card';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import { useTexts } from '../../service/texts';
import { goodsOf, stateOf, type VasOrder } from '../payment/order';
import { Amount } from './Amount';
import { GoodCard } from './GoodCard';
import { TimeLeft } from './TimeLeft';
import { useTimeLeft } from './useTimeLeft';

/** An order in the list. One whose time to pay runs out while it is shown is closed at once. */
export function OrderRow({
  order,
  idPrefix,
  onOpen,
  onPay,
}: {
  order: VasOrder;
  idPrefix: string;
  onOpen: () => void;
  onPay: () => void;
}) {
  const t = useTexts();
  const { until, isOver } = useTimeLeft(order);
  const state = isOver ? 'close' : stateOf(order);
  return (
    <Card style={styles.card}>
      <Touchable onPress={onOpen} elementId={`${idPrefix}_cell_db2ceb`} style={styles.order}>
        <View style={styles.head}>
          <Text size={13} dim>
            {momentText(order.createTime)}
          </Text>
          <Text
            size={14}
            bold
            color={state === 'close' ? colors.subText : colors.theme}
            align="end"
            style={styles.state}
          >
            {t(`myService.order.${state}`)}
          </Text>
        </View>
        {goodsOf(order).map((good) => (
          <GoodCard key={good.goodId} good={good} order={order} />
        ))}
        <Amount order={order} />
      </Touchable>
      {state === 'unpaid' && (
        <View style={styles.pay}>
          <TimeLeft dim align="center" until={until} />
          <Button onPress={onPay} elementId={`${idPrefix}_pay_c347c3`}>
            {t('myService.order.toPay')}
          </Button>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  order: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  state: { flexShrink: 1 },
  pay: { gap: 6 },
});
