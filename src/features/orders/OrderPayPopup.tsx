import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { PayPopup } from '../../service/components/PayPopup';
import { useTexts } from '../../service/texts';
import type { VasOrder } from '../payment/order';
import { PayPanel } from '../payment/PayPanel';

/** The ways to pay an order, with the time that is left for it. */
export function OrderPayPopup({
  visible,
  order,
  leftTime,
  onPay,
  onClose,
}: {
  visible: boolean;
  order: VasOrder;
  leftTime: string;
  onPay: (payAppId: string) => void;
  onClose: () => void;
}) {
  const t = useTexts();
  return (
    <PayPopup visible={visible} leftTime={leftTime} onClose={onClose}>
      <PayPanel onPay={onPay} idPrefix="Order">
        <View style={styles.total}>
          <Text size={14} color={colors.text}>
            {t('good.total')}
          </Text>
          <Text size={26} bold color={colors.theme}>
            {order.currencySymbol + order.orderAmount}
          </Text>
        </View>
      </PayPanel>
    </PayPopup>
  );
}

const styles = StyleSheet.create({ total: { flexDirection: 'row', alignItems: 'baseline', gap: 8 } });
