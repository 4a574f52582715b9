import { StyleSheet } from 'react-native';
import type { Shown } from '../../../core/screen/useLoad';
import { Text } from '../../../core/ui/Text';
import { Footer } from '../../../service/components/Footer';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import type { ForSale } from './forSale';
import { type OnPay, PlanPayPanel } from './PlanPayPanel';
import { priceText } from './priceText';

/** The price of what is chosen, and the ways to pay it. */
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
      <PlanPayPanel
        about={offer}
        price={{ symbol, amount: price, struck: usualPrice }}
        color={product().paintOf(level).goodsSelect}
        reading={reading}
        onPay={onPay}
      >
        {laterPrice !== undefined && (
          <Text size={13}>{t('good.laterPrice', { price: priceText(offer, laterPrice) })}</Text>
        )}
      </PlanPayPanel>
    </Footer>
  );
}

const styles = StyleSheet.create({ panel: { paddingTop: 14 } });
