import { StyleSheet, View } from 'react-native';
import { momentText } from '../../core/language/dates';
import { CopyButton } from '../../service/components/CopyButton';
import { Fact } from '../../service/components/Fact';
import { useTexts } from '../../service/texts';
import type { VasOrder } from '../payment/order';

/** An order's number, and when and how it was made, paid and delivered. */
export function OrderFacts({ order, copyId }: { order: VasOrder; copyId: string }) {
  const t = useTexts();
  const { payName, shipTimes } = order;
  return (
    <View style={styles.facts}>
      <Fact label={t('myService.order.orderNo')} value={order.orderNo}>
        <CopyButton text={order.orderNo} elementId={copyId} />
      </Fact>
      <Fact label={t('myService.order.creatTime')} value={momentText(order.createTime)} />
      {Number(order.orderStatus) === 1 && <Fact label={t('myService.order.payment')} value={payName} />}
      {shipTimes && Number(shipTimes) > 0 ? (
        <Fact label={t('myService.order.shipTime')} value={momentText(shipTimes)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ facts: { gap: 12 } });
