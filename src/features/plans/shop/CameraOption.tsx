import { StyleSheet, View } from 'react-native';
import { readingLeftToRight } from '../../../core/ui/direction';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { idOf, product } from '../product';
import type { ForSale } from './forSale';
import { OfferOption } from './OfferOption';
import { priceText } from './priceText';

/** A number of cameras, and what it costs. */
export function CameraOption({
  offer,
  chosen,
  warnsOfLenses,
  onPress,
}: {
  offer: ForSale;
  chosen: boolean;
  /** A camera with several lenses needs a larger plan: to be read before this one is paid. */
  warnsOfLenses: boolean;
  onPress: () => void;
}) {
  const t = useTexts();
  const { level, cameras, price, laterPrice } = offer;
  const paint = product().paintOf(level);
  return (
    <OfferOption level={level} chosen={chosen} onPress={onPress} elementId={idOf('shop.cameras')}>
      <View style={styles.line}>
        <Text size={15} bold={chosen} style={styles.cameras}>
          {t('device.more', { number: cameras })}
        </Text>
        <View {...readingLeftToRight}>
          <Text size={15} bold color={chosen ? paint.goodsSelect : paint.textColor}>
            {priceText(offer, price)}
          </Text>
        </View>
      </View>
      {chosen && warnsOfLenses && (
        <Text size={11} dim style={styles.warning}>
          {t('service_account_subscribe_multiple_lens_device_tips')}
        </Text>
      )}
      {laterPrice !== undefined && (
        <Text size={11} bold color={colors.white} style={styles.flag}>
          {t('goods.saleFlag')}
        </Text>
      )}
    </OfferOption>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 2 },
  cameras: { flexGrow: 1 },
  warning: { marginTop: 6, lineHeight: 15 },
  flag: {
    position: 'absolute',
    top: -9,
    start: 12,
    overflow: 'hidden',
    borderRadius: 8,
    paddingHorizontal: 8,
    paddingVertical: 1,
    backgroundColor: colors.buyLight,
  },
});
