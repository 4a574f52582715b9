import { StyleSheet, View } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { whyFailed } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { PayPanel } from '../../payment/PayPanel';
import { product } from '../product';
import type { ForSale } from './forSale';
import { priceText } from './priceText';

/** The price of what is chosen, and the ways to pay it once the cloud has said that it still holds. */
export function SalePanel({
  offer,
  isCertain,
  failed,
  reason,
  onRetry,
  onPay,
}: {
  offer: ForSale;
  isCertain: boolean;
  failed: boolean;
  reason?: unknown;
  onRetry: () => void;
  onPay: (payAppId: string) => void;
}) {
  const t = useTexts();
  const { level, symbol, price, usualPrice, laterPrice } = offer;
  return (
    <Footer style={styles.panel}>
      {failed ? (
        <View style={styles.failed}>
          <Text size={14} color={colors.text} align="center">
            {whyFailed(reason)}
          </Text>
          <Button onPress={onRetry}>{t('common_try_again')}</Button>
        </View>
      ) : (
        <PayPanel
          about={offer}
          price={{ symbol, amount: price, struck: usualPrice }}
          color={product().paintOf(level).goodsSelect}
          idPrefix={product().payId}
          off={!isCertain}
          onPay={onPay}
        >
          {laterPrice !== undefined && (
            <Text size={13} color={colors.text}>
              {t('good.laterPrice', { price: priceText(offer, laterPrice) })}
            </Text>
          )}
        </PayPanel>
      )}
    </Footer>
  );
}

const styles = StyleSheet.create({
  panel: { paddingTop: 14 },
  failed: { gap: 12 },
});
