import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import type { VasOrder } from '../payment/order';
import { momentText } from './momentText';
import { useTexts } from './texts';

/** The small print of an order. */
export function OrderFacts({
  order,
  onCopy,
  copyId,
}: {
  order: VasOrder;
  onCopy: () => void;
  copyId: string;
}) {
  const t = useTexts();
  const { payName, shipTimes } = order;
  return (
    <View style={styles.facts}>
      <Fact label={t('myService.order.orderNo')} value={order.orderNo}>
        <Button type="ghost" size="tiny" hitSlop={12} onPress={onCopy} elementId={copyId}>
          {t('myService.order.copy')}
        </Button>
      </Fact>
      <Fact label={t('myService.order.creatTime')} value={momentText(order.createTime)} />
      {Number(order.orderStatus) === 1 && payName ? (
        <Fact label={t('myService.order.payment')} value={payName} />
      ) : null}
      {Number(shipTimes) > 0 && <Fact label={t('myService.order.shipTime')} value={momentText(shipTimes!)} />}
    </View>
  );
}

function Fact({ label, value, children }: { label: string; value: string; children?: React.ReactNode }) {
  return (
    <View style={styles.fact}>
      <Text size={13} color={colors.subText} style={styles.label}>
        {label}
      </Text>
      <Text size={13} color={colors.text} align="end" selectable style={styles.value}>
        {value}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexGrow: 1 },
  value: { flexShrink: 1 },
});
