import { StyleSheet, View } from 'react-native';
import type { Shown } from '../../../core/screen/useLoad';
import { Text } from '../../../core/ui/Text';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { whyFailed } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import type { ForSale } from './forSale';
import { type OnPay, PlanPayPanel } from './PlanPayPanel';
import { priceText } from './priceText';

/** The price of what is chosen, and the ways to pay it once the cloud has said that it still holds. */
export function SalePanel({
  offer,
  reading,
  onPay,
}: {
  offer: ForSale;
  /** Where the price comes from. */
  reading: Shown;
  onPay: OnPay;
}) {
  const t = useTexts();
  const { level, symbol, price, usualPrice, laterPrice } = offer;
  return (
    <Footer style={styles.panel}>
      {reading.failed ? (
        <View style={styles.failed}>
          <Text size={14} align="center">
            {whyFailed(reading.reason)}
          </Text>
          <Button onPress={reading.reload}>{t('common_try_again')}</Button>
        </View>
      ) : (
        <PlanPayPanel
          about={offer}
          price={{ symbol, amount: price, struck: usualPrice }}
          color={product().paintOf(level).goodsSelect}
          off={reading.loading}
          onPay={onPay}
        >
          {laterPrice !== undefined && (
            <Text size={13}>{t('good.laterPrice', { price: priceText(offer, laterPrice) })}</Text>
          )}
        </PlanPayPanel>
      )}
    </Footer>
  );
}

const styles = StyleSheet.create({
  panel: { paddingTop: 14 },
  failed: { gap: 12 },
});
