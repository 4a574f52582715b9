import { StyleSheet, View } from 'react-native';
import { requireField } from '../../core/cloud/requireField';
import { leftToRight } from '../../core/language/leftToRight';
import { sendLogNew } from '../../core/reports/analytics';
import { useLoad } from '../../core/screen/useLoad';
import { Card } from '../../core/ui/Card';
import { LoadingOverlay } from '../../core/ui/LoadingOverlay';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../../service/components/Button';
import { CopyButton } from '../../service/components/CopyButton';
import { Fact } from '../../service/components/Fact';
import { Footer } from '../../service/components/Footer';
import { LoadFailure } from '../../service/components/LoadFailure';
import { cycleText } from '../../service/planLengths';
import { useTexts } from '../../service/texts';
import type { RenewPayInfo } from './cardCalls';
import { changeCard } from './changeCard';
import { type PayCentre, payCentres } from './payCentre';
import { paymentApi } from './paymentApi';
import { tellNotOpened } from './tellNotOpened';

/** How a subscription is paid, and the way to another card. */
export function RenewInfoPanel({
  strategyId,
  chargeType,
  centre = payCentres.orders,
  idPrefix = chargeType,
  told,
  onChange,
}: {
  strategyId: string;
  /** The service's goods type. */
  chargeType: string;
  /** Where the card is changed, and what that page is told beside the subscription. */
  centre?: PayCentre;
  /** What the names of the buttons begin with in the host's analytics. */
  idPrefix?: string;
  told?: object;
  /** Hears that the user goes to change the card. */
  onChange?: () => void;
}) {
  const t = useTexts();
  const {
    answer: info,
    loading,
    failed,
    reason,
    reload,
  } = useLoad(() => readRenewInfo(strategyId, centre.servesAll ? chargeType : undefined), {
    about: strategyId,
  });
  // The rest of the number counts the renewals.
  const [orderNo = ''] = info?.orderNo.split('_') ?? [];

  function change({ payVersion, ...subscription }: RenewPayInfo) {
    onChange?.();
    sendLogNew({
      event_id: 'v_credit_autorenewal_change_click',
      v_order_id_autorenewal: subscription.orderNo,
      v_plan_select: subscription.goodsId,
      v_plan_amount: subscription.payAmount,
      v_plan_amount_currency_type: subscription.currencySymbol,
      v_credit_card_type: subscription.brand,
    });
    const strategyType = payVersion === 'stripe_v2' ? 'new' : 'old';
    changeCard({ orderNo, chargeType, strategyType, strategyId, ...told }, centre).catch(tellNotOpened);
  }

  if (!info && failed) return <LoadFailure reason={reason} onRetry={reload} />;
  return (
    <View style={styles.panel}>
      {info && (
        <Card style={styles.facts}>
          <Fact label={t('myService.order.payment')} value={info.payType} />
          <Fact
            label={t('creditCardPay.str2')}
            value={info.payWay && leftToRight(`${'**** '.repeat(4)}${info.payWay}`)}
          />
          <Fact label={t('strategy.subscribeTime')} value={info.subDate} />
          <Fact label={t('strategy.deductionPeriod')} value={cycleText(info.serviceTime)} />
          <Fact label={t('myService.order.orderNo')} value={orderNo}>
            <CopyButton text={orderNo} elementId={`${idPrefix}RenewInfo_copy_2286ee`} />
          </Fact>
        </Card>
      )}
      {info?.payType === 'Card' && (
        <Footer plain>
          <Button onPress={() => change(info)} elementId={`${idPrefix}RenewInfo_change_e6eded`}>
            {t('strategy.changeSubscription.button')}
          </Button>
        </Footer>
      )}
      {loading && <LoadingOverlay />}
    </View>
  );
}

async function readRenewInfo(strategyId: string, chargeType?: string) {
  return requireField(await paymentApi.getRenewInfo({ strategyId, chargeType }), 'orderNo');
}

const styles = StyleSheet.create({
  panel: { flex: 1, justifyContent: 'space-between' },
  facts: { gap: 16, marginVertical: pageMargin, padding: 16 },
});
