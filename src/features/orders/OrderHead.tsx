import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../core/ui/Gradient';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useAnnounced } from '../../core/ui/useAnnounced';
import { useTexts } from '../../service/texts';
import type { OrderState } from '../payment/order';

/** Says at a glance what has become of an order. */
export function OrderHead({ state }: { state: OrderState }) {
  const t = useTexts();
  const words = t(`myService.order.${state}`);
  const announced = useAnnounced(words);
  return (
    <Gradient across colors={state === 'close' ? grey : orange} style={styles.band}>
      {/* In a browser a bare drawing would lie under the gradient. */}
      <View>
        <Icon name={icons[state]} size={30} color="#ffffff" />
      </View>
      <Text {...announced} size={20} bold color="#ffffff" role="heading" style={styles.text}>
        {words}
      </Text>
    </Gradient>
  );
}

const grey = ['#8f8f8f', '#8f8f8f'];
const orange = ['#f18d00', 'rgba(241,141,0,0.8)'];

const icons: Record<OrderState, GlyphName> = {
  unpaid: 'clock',
  unShip: 'parcel',
  dealDone: 'check',
  close: 'close',
  refundSuccess: 'check',
};

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 20, paddingVertical: 18 },
  text: { flex: 1 },
});
