import { sendScreenClick } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { type PayCentre, payCentres } from '../../payment/payCentre';
import { RenewInfoPanel } from '../../payment/RenewInfoPanel';
import { product } from '../product';
import { useParams } from '../routes';
import { useCamera } from '../useCamera';
import { useWords } from '../words';
import { planAskedFor } from './planAskedFor';

/** How the subscription of a plan is paid, and the way to another card. */
export function RenewalPayment() {
  const t = useTexts();
  const say = useWords();
  const { goodsType, payId, ...own } = product();
  const { strategyId, chargeType = goodsType } = useParams<'renewal'>();
  const camera = useCamera();
  const renewal = useLoad(async () => ({ id: await planAskedFor(strategyId, camera) }), {
    about: strategyId,
  });
  const { answer } = renewal;
  useScreenView('vPackagePayment');
  // Cards of every service's subscriptions are typed in here.
  const payCentre: PayCentre = chargeType === goodsType ? own.payCentre : payCentres.orders;
  const click = () =>
    sendScreenClick({ v_element_id: 'vPackagePayment_Change', v_screen_name: 'vPackagePayment' });
  return (
    <Screen noScroll header={{ title: t('page.title.renewInfo') }} shows={renewal}>
      {answer?.id === undefined ? (
        <EmptyView scene="common_pic_noplan.png" message={say('noPlans')} />
      ) : (
        <RenewInfoPanel
          strategyId={String(answer.id)}
          chargeType={chargeType}
          centre={payCentre}
          idPrefix={payId}
          told={payCentre.knowsModule ? { ...camera, isRenew: 'true', type: 'change' } : undefined}
          onChange={click}
        />
      )}
    </Screen>
  );
}
