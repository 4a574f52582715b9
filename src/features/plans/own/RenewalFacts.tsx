import { StyleSheet } from 'react-native';
import { leftToRight } from '../../../core/language/leftToRight';
import { Card } from '../../../core/ui/Card';
import { pageMargin } from '../../../core/ui/window';
import { Fact } from '../../../service/components/Fact';
import { cycleText } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import type { RenewPayInfo } from '../../payment/cardCalls';
import { firstOrderOf } from './changeCard';

/** How a subscription is paid. */
export function RenewalFacts({ info, idPrefix }: { info: RenewPayInfo; idPrefix: string }) {
  const t = useTexts();
  const { payType, payWay, subDate, serviceTime } = info;
  return (
    <Card style={styles.facts}>
      <Fact label={t('myService.order.payment')} value={payType} />
      <Fact label={t('creditCardPay.str2')} value={payWay && leftToRight(`${'**** '.repeat(4)}${payWay}`)} />
      <Fact label={t('strategy.subscribeTime')} value={subDate} />
      <Fact label={t('strategy.deductionPeriod')} value={cycleText(serviceTime)} />
      <Fact
        label={t('myService.order.orderNo')}
        value={firstOrderOf(info)}
        copyId={`${idPrefix}RenewInfo_copy_2286ee`}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ facts: { gap: 16, marginVertical: pageMargin, padding: 16 } });
