import { StyleSheet, View } from 'react-native';
import { colors } from '../../service/colors';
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
        <View style={styles.card}>
          {goodsOf(order).map((good) => (
            <GoodCard key={good.goodId} good={good} order={order} detailed />
          ))}
          <Amount order={order} />
        </View>
        <View style={styles.card}>
          <OrderFacts order={order} copyId={copyId} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { padding: 16, gap: 12 },
  card: { backgroundColor: colors.white, borderRadius: 12, padding: 16, gap: 16 },
});
