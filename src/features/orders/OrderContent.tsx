import { StyleSheet, View } from 'react-native';
import { Card } from '../../core/ui/Card';
import { pageMargin } from '../../core/ui/window';
import { goodsOf, type OrderState, type VasOrder } from '../payment/order';
import { Amount } from './Amount';
import { GoodCard } from './GoodCard';
import { OrderFacts } from './OrderFacts';
import { OrderHead } from './OrderHead';

export function OrderContent({
  order,
  state,
  copyId,
}: {
  order: VasOrder;
  state: OrderState;
  copyId: string;
}) {
  return (
    <>
      <OrderHead state={state} />
      <View style={styles.cards}>
        <Card style={styles.card}>
          {goodsOf(order).map((good) => (
            <GoodCard key={good.goodId} good={good} order={order} detailed />
          ))}
          <Amount order={order} />
        </Card>
        <Card style={styles.card}>
          <OrderFacts order={order} copyId={copyId} />
        </Card>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { paddingVertical: pageMargin, gap: 12 },
  card: { padding: 16, gap: 16 },
});
