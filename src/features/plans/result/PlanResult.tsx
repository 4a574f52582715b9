import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useBackKey } from '../../../core/screen/useBackKey';
import { useLoad } from '../../../core/screen/useLoad';
import { Spinner } from '../../../core/ui/Spinner';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { LoadFailure } from '../../../service/components/LoadFailure';
import { Screen } from '../../../service/components/Screen';
import { type PlainText, useTexts } from '../../../service/texts';
import { tabWith } from '../cameras';
import { SeatBar } from '../chooser/SeatBar';
import { useBegunDetection } from '../detection/begunDetection';
import { DetectionTip } from '../detection/DetectionTip';
import { OwnPlanCard } from '../OwnPlanCard';
import { timeBesideSeats } from '../planLines';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { type PlanRoutes, useNavigation, useParams } from '../routes';
import { sendPlanView } from '../sendPlanView';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { nextSteps, type Step } from './nextSteps';
import { SuccessTitle } from './SuccessTitle';

/** What the user now has, after a purchase, an upgrade or a voucher, and what to do next. */
export function PlanResult() {
  const t = useTexts();
  const { replace, popTo, canGoBack, dispatch, getState } = useNavigation();
  const { type, strategyId, cardType } = useParams<'result'>();
  const camera = useCamera();
  const isForCamera = Boolean(camera.deviceId);
  const { answer, failed, reason, reload } = useLoad(async () => {
    const [{ plan, cameras }, hasNoCamera] = await Promise.all([
      plansApi.getPlan(strategyId),
      !isForCamera && (type === 'pay' || type === 'card') ? plansApi.lacksCamera().catch(() => false) : false,
    ]);
    return { plan, cameras, hasNoCamera };
  });

  const isUpgrade = type === 'upgrade';
  useEffect(() => sendPlanView(product().screens[isUpgrade ? 'upgraded' : 'result']), [isUpgrade]);

  const toStock = () => {
    toast.info(t('result.unused.toast'), 3);
    popTo('plans', { tablabelIndex: 'waiting' });
  };
  function toService() {
    if (isForCamera) popTo('service', camera);
    else popTo('plans', { tablabelIndex: 'using' });
  }
  const { plan, cameras = [], hasNoCamera = false } = answer ?? {};
  const detects = useBegunDetection(plan, cameras);
  const go: Record<Step, () => void> = {
    select: () =>
      replace('chooser', {
        ...camera,
        strategyId,
        fromBuy: true,
        isQuvoCard: type === 'card' && cardType === ownCard,
      }),
    // Somebody may have linked a camera meanwhile.
    later: () => (isForCamera || plan?.bindDeviceNum ? toService() : toStock()),
    complete: toService,
    manage: () =>
      isForCamera && product().returnsToCamera ? toService() : popTo('plan', { ...camera, strategyId }),
    unused: toStock,
  };

  // Who closes the page of a plan for no camera in particular finds it in the list.
  const tab = plan && !isForCamera && canGoBack() ? tabWith(plan) : undefined;
  const close = () => tab && popTo('plans', { tablabelIndex: tab });
  useBackKey(tab !== undefined, close);
  useEffect(() => {
    // A swipe uncovers the list before anybody could turn it to the tab.
    const list = getState().routes.find(({ name }) => name === product().routes.plans);
    if (tab && list) dispatch({ ...CommonActions.setParams({ tablabelIndex: tab }), source: list.key });
  }, [tab, dispatch, getState]);

  const steps = plan ? nextSteps(type, plan, hasNoCamera) : [];
  const mayWait = !isForCamera && type === 'pay' && steps[0] !== 'complete';
  return (
    <Screen
      color={colors.white}
      header={{ onBack: tab && close }}
      scrollViewProps={{ contentContainerStyle: plan && styles.page }}
      foot={
        steps.length > 0 && (
          <Footer plain>
            {mayWait && (
              <Text size={12} dim align="center" style={styles.note}>
                {say('canWait')}
              </Text>
            )}
            {steps.map((step) => (
              <Button
                key={step}
                type={step === 'later' ? 'text' : 'primary'}
                onPress={go[step]}
                elementId={idOf(`result.${step}`)}
              >
                {step === 'manage' || step === 'complete' ? say(step) : t(stepTexts[step])}
              </Button>
            ))}
          </Footer>
        )
      }
    >
      <SuccessTitle>{t(headlines[type])}</SuccessTitle>
      {!plan && !failed && <Spinner style={styles.waiting} />}
      {!plan && failed && <LoadFailure reason={reason} onRetry={reload} />}
      {plan && (
        <OwnPlanCard plan={plan} lines={timeBesideSeats(plan)}>
          <SeatBar
            taken={plan.virtualCamera || plan.bindDeviceNum}
            seats={plan.allowDeviceNum}
            level={plan.grade}
          />
        </OwnPlanCard>
      )}
      <DetectionTip isOn={detects} camera={camera} elementId={idOf('result.help')} />
    </Screen>
  );
}

/** A voucher for the maker's own cameras alone. */
const ownCard = 'QzPaasQuvoProtect';

const headlines: Record<PlanRoutes['result']['type'], PlainText> = {
  pay: 'result.pay.success',
  card: 'result.card.success',
  upgrade: 'result.upgrade.success',
};

const stepTexts: Record<Exclude<Step, 'manage' | 'complete'>, PlainText> = {
  select: 'service_subscribe_suc_select_camera',
  later: 'button.Later',
  unused: 'result.unused.button',
};

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  waiting: { padding: 60 },
  note: { lineHeight: 19 },
});
