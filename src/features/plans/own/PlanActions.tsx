import { StyleSheet } from 'react-native';
import { quietly } from '../../../core/cloud/servicePost';
import { sendScreenClick } from '../../../core/reports/analytics';
import { wasLost } from '../../../core/screen/failures';
import { readAgain } from '../../../core/screen/readAgain';
import { useLoad } from '../../../core/screen/useLoad';
import { useLookAfter } from '../../../core/screen/useLookAfter';
import { useTask } from '../../../core/screen/useTask';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { answerTo } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t, useTexts } from '../../../service/texts';
import { isUnpaid } from '../cameras';
import { idOf, product } from '../product';
import type { Plan } from '../records';
import { type ForOwnCamera, useNavigation } from '../routes';
import { SubscribeButton } from '../toShop/SubscribeButton';
import { useCanBuy } from '../toShop/useCanBuy';
import { largerPlanFor } from '../upgrade/largerPlanFor';
import { say } from '../words';
import { CardButton } from './CardButton';
import { endRenewal } from './endRenewal';
import { endingStore, useEndOfRenewal } from './useEndOfRenewal';

const click = (v_element_id: string) => sendScreenClick({ v_element_id, v_screen_name: 'vPackageDetails' });

/** What can be done about a plan: a larger one, another one, or no more of it. */
export function PlanActions({
  plan,
  camera,
  reload,
}: {
  plan: Plan;
  camera: ForOwnCamera;
  reload: () => unknown;
}) {
  const t = useTexts();
  const { navigate, isFocused } = useNavigation();
  const { busy, run } = useTask();
  const canBuy = useCanBuy();
  const { renewFlag, strategyStatus } = plan;
  const isOver = strategyStatus === 'expired' && !renewFlag;
  const sellsAnother = isOver || product().sellsBeside(plan);
  const reading = useLoad(() => largerPlanFor(plan), { about: renewFlag && strategyStatus });
  const { answer: larger, failed, reason, look } = reading;
  // Nothing on the page tells that it is missing, and could be pressed to ask again.
  useLookAfter(failed && wasLost(reason) ? () => look(() => largerPlanFor(plan, quietly)) : undefined);
  const comes = renewFlag && larger === 'comes';
  const isEnding = endingStore.useStore(({ endings }) => endings[plan.id]);
  const noteEnding = (mayEnd: boolean) => endingStore.dispatch.endings.update({ [plan.id]: mayEnd });
  useEndOfRenewal(plan.id, comes || (renewFlag && isEnding));

  const upgrade = () => {
    click('vPackageDetails_Upgradeplan');
    navigate('upgrade', {
      ...camera,
      strategyId: plan.id,
      serviceTime: plan.serviceTime,
      channelNum: plan.allowDeviceNum,
      level: plan.grade,
    });
  };

  /** Who has gone elsewhere meanwhile sees there what has become of the renewal. */
  const readPlan = () => (isFocused() ? reload() : readAgain());

  const end = () => {
    click('vPackageDetails_cancelAutorenew');
    return run(
      async () => {
        const isEnded = await endRenewal(plan);
        noteEnding(!isEnded);
        toast.info(t(isEnded ? 'cloudStorageDetail.myUnenabledCloud.success' : 'renewal.pending'), 3);
        await readPlan();
      },
      (reason) => {
        noteEnding(wasLost(reason));
        tellFailure(reason);
        return readPlan();
      },
      isEndMeant,
    );
  };

  if (!renewFlag && !sellsAnother) return null;
  return (
    <Footer>
      {comes && (
        <Text size={14} align="center" color={colors.tip} style={styles.comes}>
          {t('upgrade.onItsWay')}
        </Text>
      )}
      {renewFlag && larger === 'forSale' && (
        <Button onPress={upgrade} disabled={!canBuy} elementId={idOf('plan.upgrade')}>
          {t('page.title.plusStrategy')}
        </Button>
      )}
      {sellsAnother && (
        <SubscribeButton
          at="plan"
          camera={camera}
          stockFirst={isOver}
          elementId={idOf(isOver ? 'plan.buyAgain' : 'plan.buy')}
        />
      )}
      {isUnpaid(plan) && <CardButton plan={plan} camera={camera} />}
      {renewFlag && (
        <Button
          type={larger || sellsAnother || isUnpaid(plan) ? 'transparent' : 'primary'}
          busy={busy}
          onPress={end}
          elementId={idOf('plan.endRenewal')}
        >
          {t('cloudStorageDetail.button.cancel')}
        </Button>
      )}
    </Footer>
  );
}

/** The first choice is to keep it. */
const isEndMeant = async () =>
  (await answerTo({
    stacked: true,
    title: say('endOfRenewal'),
    content: say('endsRenewal'),
    confirmText: t('strategy.renew.cancel'),
    confirmId: idOf('renewal.keep'),
    cancelText: t('cloudStorageDetail.button.cancel'),
    cancelId: idOf('renewal.end'),
  })) === 'cancel';

const styles = StyleSheet.create({
  comes: { lineHeight: 20, paddingVertical: 8 },
});
