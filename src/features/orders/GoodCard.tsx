/*
 * Draws one good of an order as a card with its picture, name, number, price and a few facts.
 * `drawingOf` supplies the look and says whether the good is a plan, which decides the facts to
 * list: channels and period for a plan, device details for anything else. Missing values turn into
 * something falsy early on, and the markup leaves those parts out.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { money } from '../../service/amounts';
import { lengthText } from '../../service/planLengths';
import { useTexts } from '../../service/texts';
import { type Good, specOf, type VasOrder } from '../payment/order';
import { drawingOf } from './goodDrawing';

/** One good of an order. `detailed` also tells which device it is for. */
export function GoodCard({
  good,
  order,
  detailed = false,
}: {
  good: Good;
  order: VasOrder;
  detailed?: boolean;
}) {
  const t = useTexts();
  const { isPlan, name, picture, glyph, label } = drawingOf(good);
  // The default of -1 stands for an unknown number, so that 0 channels can still be shown.
  const { channelNum = -1 } = specOf(good);
  // A good without a positive service time has no period, and its price then stands alone.
  const period = good.serviceTime > 0 && lengthText(good.serviceTime);
  // Compared with undefined, so a price of 0 is shown as well.
  const price = good.salePrice !== undefined && money(order.currencySymbol, good.salePrice);
  // Entries are either a pair of name and value or something falsy, such as an empty device name.
  // They keep their fixed order, and the gaps are skipped when drawing.
  const facts = isPlan
    ? [
        channelNum >= 0 && [t('myService.order.channelNum'), channelNum],
        period && [t('myService.order.serviceTime'), period],
      ]
    : [
        order.deviceName && [t('myService.order.deviceName'), order.deviceName],
        detailed && order.deviceId && [t('myService.order.deviceId'), order.deviceId],
        detailed && order.channelId && [t('myService.order.channelId'), order.channelId],
      ];

  return (
    <View style={styles.card}>
      <Image
        name={picture}
        size={72}
        fit="contain"
        fallbackFirst
        fallback={
          <View style={[StyleSheet.absoluteFill, styles.glyph]}>
            <Icon name={glyph.name} size={36} color={glyph.color} />
          </View>
        }
        style={[styles.picture, { backgroundColor: glyph.ground }]}
      />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text size={15} bold style={styles.name}>
            {name}
          </Text>
          {good.goodNum !== undefined && <Text size={13} dim>{`x ${good.goodNum}`}</Text>}
        </View>
        {price && <Text size={14}>{period ? t('myService.order.price', { price, period }) : price}</Text>}
        {facts.map((fact) => {
          if (!fact) return null;
          // The translated name is also the key, so the names within one list must differ.
          const [name, value] = fact;
          return (
            <Text key={name} size={13} dim>
              {t('common_named_value', { name, value })}
            </Text>
          );
        })}
        {order.autoRenewalStatus === 'on' && (
          <View style={[styles.label, { backgroundColor: label.background }]}>
            <Text size={11} color={label.text}>
              {t('service.type.autorenew')}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 18 },
  glyph: { alignItems: 'center', justifyContent: 'center' },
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
