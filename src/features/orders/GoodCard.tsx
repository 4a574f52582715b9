import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../core/ui/Text';
import { money } from '../../service/amounts';
import { lengthText } from '../../service/planLengths';
import { t, useTexts } from '../../service/texts';
import { type Good, specOf, type VasOrder } from '../payment/order';
import { GoodMark } from './GoodMark';
import { drawingOf, isPlan } from './goodDrawing';

/** One good of an order. `detailed` also tells which device it is for. */
export function GoodCard({
  good,
  order,
  detailed = false,
  style,
}: {
  good: Good;
  order: VasOrder;
  detailed?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTexts();
  const drawing = drawingOf(good);
  const { channelNum = -1 } = specOf(good);
  const period = lengthText(good.serviceTime);
  const rows = isPlan(drawing)
    ? [
        channelNum >= 0 && [t('myService.order.channelNum'), channelNum],
        good.serviceTime > 0 && [t('myService.order.serviceTime'), period],
      ]
    : [
        order.deviceName && [t('myService.order.deviceName'), order.deviceName],
        detailed && order.deviceId && [t('myService.order.deviceId'), order.deviceId],
        detailed && order.channelId && [t('myService.order.channelId'), order.channelId],
      ];

  return (
    <View style={[styles.card, style]}>
      <GoodMark drawing={drawing} color={good.goodsColor} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text size={15} bold style={styles.name}>
            {drawing.name ?? (drawing.title ? t(drawing.title) : storageName(good))}
          </Text>
          <Text size={13} dim>{`x ${good.goodNum}`}</Text>
        </View>
        <Text size={14}>
          {t('myService.order.price', { price: money(order.currencySymbol, good.salePrice), period })}
        </Text>
        {rows.map((row) => {
          if (!row) return null;
          const [name, value] = row;
          return (
            <Text key={name} size={13} dim>
              {t('common_named_value', { name, value })}
            </Text>
          );
        })}
        {order.autoRenewalStatus === 'on' && (
          <View style={[styles.label, { backgroundColor: drawing.label.background }]}>
            <Text size={11} color={drawing.label.text}>
              {t('service.type.autorenew')}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const storageName = ({ remainDay: days }: Good) =>
  days ? t('service.title.common', { days }) : t('switch.storageSwitch');

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', gap: 8, alignItems: 'baseline' },
  name: { flex: 1 },
  label: {
    alignSelf: 'flex-start',
    borderRadius: 10,
    paddingHorizontal: 8,
    paddingVertical: 2,
    marginTop: 2,
  },
});
