import { daysIn } from '../../../core/language/dates';
import { dress } from '../../../core/language/texts';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import { priceText } from '../shop/priceText';
import type { BoundTrial } from './trial';

/** When the subscription begins that follows a trial, and what it costs. */
export function AfterTrial({ trial }: { trial: BoundTrial }) {
  const t = useTexts();
  const { subscription } = trial;
  const text = t('freeStrategy.pay.text', {
    day: daysIn(trial.serviceTime),
    money: priceText(subscription, subscription.price),
    content: t('renew.cancelTitle'),
  });
  return (
    <Text size={13} color={colors.tip} style={{ lineHeight: 19 }}>
      {dress(
        text,
        <Text size={13} color={colors.tip} />,
        <Text size={13} bold color={product().paintOf(subscription.level).goodsSelect} />,
        <Text size={13} color={colors.tip} />,
      )}
    </Text>
  );
}
