import { requireField } from '../../../core/cloud/requireField';
import { sendScreenClick } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { payCentres } from '../../payment/payCentre';
import { paymentApi } from '../../payment/paymentApi';
import { product } from '../product';
import { useParams } from '../routes';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { changeCard } from './changeCard';
import { planAskedFor } from './planAskedFor';
import { RenewalFacts } from './RenewalFacts';

/** How the subscription of a plan is paid, and the way to another card. */
export function RenewalPayment() {
  const t = useTexts();
  const { goodsType, payId, payCentre } = product();
  const { strategyId: asked, chargeType = goodsType } = useParams<'renewal'>();
  const camera = useCamera();
  // Cards of every service's subscriptions are typed in here.
  const centre = chargeType === goodsType ? payCentre : payCentres.orders;
  const renewal = useLoad(
    async () => {
      const strategyId = await planAskedFor(asked, camera);
      if (strategyId === undefined) return {};
      const about = { strategyId, chargeType: centre.servesAll ? chargeType : undefined };
      return { strategyId, info: requireField(await paymentApi.getRenewInfo(about), 'orderNo') };
    },
    { about: asked },
  );
  const { strategyId, info } = renewal.answer ?? {};
  useScreenView('vPackagePayment');

  function change() {
    if (!info) return;
    sendScreenClick({ v_element_id: 'vPackagePayment_Change', v_screen_name: 'vPackagePayment' });
    changeCard(info, centre, { chargeType, strategyId, camera });
  }

  return (
    <Screen
      header={{ title: t('page.title.renewInfo') }}
      shows={renewal}
      busy={renewal.loading}
      foot={
        info?.payType === 'Card' && (
          <Footer plain>
            <Button onPress={change} elementId={`${payId}RenewInfo_change_e6eded`}>
              {t('strategy.changeSubscription.button')}
            </Button>
          </Footer>
        )
      }
    >
      {info ? (
        <RenewalFacts info={info} idPrefix={payId} />
      ) : (
        <EmptyView scene="common_pic_noplan" message={say('noPlans')} />
      )}
    </Screen>
  );
}
