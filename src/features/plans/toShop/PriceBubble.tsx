import { StyleSheet, View } from 'react-native';
import { FitText } from '../../../core/ui/FitText';
import { Gradient } from '../../../core/ui/Gradient';
import { money } from '../../../service/amounts';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import type { Offer } from '../records';

/** Stands over the button that sells, and says what a day costs at least. */
export function PriceBubble({ offer: { symbol, salePrice } }: { offer: Offer }) {
  const t = useTexts();
  const price = t('myService.order.price', { price: money(symbol, salePrice), period: t('time.day') });
  return (
    <View pointerEvents="none" style={styles.place}>
      <Gradient across colors={reds} style={styles.bubble}>
        <FitText lines={2} size={11} smallest={8} align="center" color={colors.white}>
          {t('good.startAt', { price })}
        </FitText>
      </Gradient>
      <View style={styles.tip} />
    </View>
  );
}

const reds = ['#ea4148', '#ff7863'];

const styles = StyleSheet.create({
  place: { alignItems: 'center', marginBottom: 3 },
  bubble: { maxWidth: '100%', borderRadius: 11, paddingHorizontal: 10, paddingVertical: 4 },
  tip: {
    width: 0,
    height: 0,
    borderTopWidth: 5,
    borderTopColor: '#f45d56',
    borderStartWidth: 4,
    borderStartColor: 'transparent',
    borderEndWidth: 4,
    borderEndColor: 'transparent',
  },
});
