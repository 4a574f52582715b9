import { StyleSheet, View } from 'react-native';
import { momentText } from '../../core/language/dates';
import { Card } from '../../core/ui/Card';
import { pageMargin } from '../../core/ui/window';
import { Fact } from '../../service/components/Fact';
import { useTexts } from '../../service/texts';
import { goodsOf, type OrderState, type VasOrder } from '../payment/order';
import { Amount } from './Amount';
import { GoodCard } from './GoodCard';
import { OrderHead } from './OrderHead';

/** What has become of an order, what it is for, and its number, times and payment. */
export function OrderContent({
  order,
  state,
  copyId,
}: {
  order: VasOrder;
  state: OrderState;
  copyId: string;
}) {
  const t = useTexts();
  const isPaid = Number(order.orderStatus) === 1;
  return (
    <>
      <OrderHead state={state} />
      <View style={styles.cards}>
        <Card style={styles.goods}>
          {goodsOf(order).map((good) => (
            <GoodCard key={good.goodId} good={good} order={order} detailed />
          ))}
          <Amount order={order} />
        </Card>
        <Card style={styles.facts}>
          <Fact label={t('myService.order.orderNo')} value={order.orderNo} copyId={copyId} />
          <Fact label={t('myService.order.creatTime')} value={momentText(order.createTime)} />
          <Fact label={t('myService.order.payment')} value={isPaid ? order.payName : undefined} />
          <Fact label={t('myService.order.shipTime')} value={momentText(order.shipTimes)} />
        </Card>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { paddingVertical: pageMargin, gap: 12 },
  goods: { padding: 16, gap: 16 },
  facts: { padding: 16, gap: 12 },
});
