import { host } from '../../../core/bridge/operations';
import { quietly } from '../../../core/cloud/servicePost';
import { useLoad } from '../../../core/screen/useLoad';
import { amountOf } from '../../../service/amounts';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { tellFailure } from '../../../service/failures';
import { planNameOf } from '../../../service/planLengths';
import { t, useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { goodsOf, specOf, stateOf, type VasOrder } from '../../payment/order';
import { paymentApi } from '../../payment/paymentApi';
import { tripleOf } from '../cameras';
import { useBegunDetection } from '../detection/begunDetection';
import { DetectionTip } from '../detection/DetectionTip';
import { ownPlan } from '../planLines';
import { plansApi } from '../plansApi';
import { idOf } from '../product';
import type { Plan } from '../records';
import { useNavigation, useParams } from '../routes';
import { priceText } from '../shop/priceText';
import { useOpenOrders } from '../shop/useOpenOrders';
import { useCamera } from '../useCamera';
import { readTrialPlan } from './readTrialPlan';
import { type NextPlan, TrialBegun } from './TrialBegun';

/** What a camera has got for free, alone or before a subscription. A link may name an order that is not paid. */
export function TrialResult() {
  const t = useTexts();
  const { orderNo } = useParams<'trialResult'>();
  const openOrders = useOpenOrders({ replaces: true });
  const reading = useLoad(async () => {
    const order = orderNo ? await paymentApi.getOrderDetail({ orderNo }) : undefined;
    if (!order || ['unShip', 'dealDone'].includes(stateOf(order))) return order;
    return void openOrders({ orderNo: order.orderNo });
  });
  if (!orderNo || reading.answer) return <NewTrial order={reading.answer} />;
  return <Screen header={{ title: t('page.title.common') }} shows={reading} />;
}

function NewTrial({ order }: { order?: VasOrder }) {
  const t = useTexts();
  const { popTo } = useNavigation();
  const params = useParams<'trialResult'>();
  const camera = useCamera();
  const { answer, failed, reload, look } = useLoad(() => readTrialPlan(params));
  const { plan, cameras = [] } = answer ?? {};
  const detects = useBegunDetection(plan, cameras);
  const device = useLoad(() => plansApi.getService(camera));

  useScreenView('vFreeTrialResult');

  return (
    <TrialBegun
      title={t('page.title.common')}
      headline={t('common.operateSuccess')}
      camera={device.answer?.deviceInfo ?? {}}
      trial={plan && ownPlan({ ...plan, renewFlag: false })}
      next={plan && order ? subscriptionIn(order, plan) : []}
      isLate={failed}
      onRetry={reload}
      onLook={async () => {
        await look(() => readTrialPlan(params, quietly));
        if (device.failed) device.reload();
      }}
      foot={
        <Footer>
          <Button onPress={() => popTo('service', camera)} elementId={idOf('trial.service')}>
            {t('result.freeStrategy.manage')}
          </Button>
          <Button
            type="text"
            onPress={() => host.openPlayLive([tripleOf(camera)]).catch(tellFailure)}
            elementId={idOf('trial.live')}
          >
            {t('result.freeStrategy.back')}
          </Button>
        </Footer>
      }
    >
      <DetectionTip
        isOn={detects}
        camera={{ ...camera, velkaroPaasFlag: device.answer?.deviceInfo?.velkaroPaasFlag }}
        elementId={idOf('trial.help')}
      />
    </TrialBegun>
  );
}

/** The subscription that was ordered with a trial, and is paid once that has ended. */
function subscriptionIn(order: VasOrder, { remaindDays = 0, endTime }: Plan): NextPlan[] {
  const [good] = goodsOf(order);
  if (!good || order.autoRenewalStatus !== 'on') return [];
  const offer = { symbol: order.currencySymbol, serviceTime: Number(good.serviceTime) };
  return [
    {
      ...{ after: remaindDays, at: endTime, level: specOf(good).level },
      title: planNameOf(offer.serviceTime),
      marks: [t('service.type.autorenew')],
      // An order may tell that nothing was paid for it yet.
      lines: [Boolean(amountOf(good.salePrice)) && { text: priceText(offer, good.salePrice) }],
    },
  ];
}
