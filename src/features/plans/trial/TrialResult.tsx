import { StyleSheet } from 'react-native';
import { host } from '../../../core/bridge/operations';
import { useLoad } from '../../../core/screen/useLoad';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { tellFailure } from '../../../service/failures';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { tripleOf } from '../cameras';
import { beginsDetection } from '../detection/bringsDetection';
import { DetectionTip } from '../detection/DetectionTip';
import { ownPlan } from '../planLines';
import { plansApi } from '../plansApi';
import { idOf } from '../product';
import type { Plan } from '../records';
import { type FreeStrategy, useNavigation, useParams } from '../routes';
import { priceText } from '../shop/priceText';
import { useCamera } from '../useCamera';
import { readTrialPlan } from './readTrialPlan';
import { type NextPlan, TrialBegun } from './TrialBegun';

/** What a camera has got for free, and the subscription that the payer's page has named. */
export function TrialResult() {
  const t = useTexts();
  const { push } = useNavigation();
  const params = useParams<'trialResult'>();
  const camera = useCamera();
  const { answer, failed, reload } = useLoad(() => readTrialPlan(params), { once: true });
  const { plan, cameras = [] } = answer ?? {};
  const device = useLoad(() => plansApi.getService(camera), { once: true });

  useScreenView('vFreeTrialResult');

  return (
    <TrialBegun
      title={t('page.title.common')}
      headline={t('result.freeStrategy.receive')}
      camera={device.answer?.deviceInfo ?? {}}
      trial={plan && ownPlan({ ...plan, renewFlag: false })}
      next={plan && params.freeStrategy?.salePrice ? [subscriptionAfter(plan, params.freeStrategy)] : []}
      isLate={failed}
      onRetry={reload}
      foot={
        <Footer plain shadow style={styles.foot}>
          <Button onPress={() => push('service', camera)} elementId={idOf('trial.service')}>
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
      {plan && beginsDetection(plan, cameras) && (
        <DetectionTip camera={camera} more={t('result.freeStrategy.konwMore')} elementId={idOf('trial.help')}>
          {t('result.freeStrategy.tip')}
        </DetectionTip>
      )}
    </TrialBegun>
  );

  function subscriptionAfter({ remaindDays = 0, endTime }: Plan, next: FreeStrategy): NextPlan {
    const { level, serviceTime = 0, isRenew, curSymbol = '', salePrice = '' } = next;
    return {
      ...{ after: remaindDays, at: endTime, level },
      title: planNameOf(Number(serviceTime)),
      marks: Number(isRenew) === 1 ? [t('service.type.autorenew')] : [],
      lines: [{ text: priceText({ symbol: curSymbol, serviceTime: Number(serviceTime) }, salePrice) }],
    };
  }
}

const styles = StyleSheet.create({
  foot: { gap: 4, backgroundColor: colors.white },
});
