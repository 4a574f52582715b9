import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { useLoad } from '../../../core/screen/useLoad';
import { useTask } from '../../../core/screen/useTask';
import { EmptyView } from '../../../core/ui/EmptyView';
import { HeaderIcon } from '../../../core/ui/HeaderIcon';
import { colors } from '../../../service/colors';
import { Screen } from '../../../service/components/Screen';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { LevelGround } from '../LevelGround';
import { OwnPlanCard } from '../OwnPlanCard';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import type { Plan } from '../records';
import { useNavigation, useParams } from '../routes';
import { sendPlanView } from '../sendPlanView';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { PlanActions } from './PlanActions';
import { PlanCameras } from './PlanCameras';
import { planAskedFor } from './planAskedFor';
import { showPlanRights } from './showPlanRights';

/** One plan: the cameras that it covers, what it brings them, and what can be done about it. */
export function PlanDetail() {
  const t = useTexts();
  const { navigate, isFocused } = useNavigation();
  const { busy, ask } = useTask();
  const { strategyId } = useParams<'plan'>();
  const from = useCamera();
  const reading = useLoad(() => readPlan(strategyId, from), { about: strategyId });
  const { answer, reload } = reading;

  useEffect(() => {
    if (answer?.plan?.grade) sendPlanView('vPackageDetails', answer.plan);
  }, [answer]);

  if (!answer?.plan) {
    const title = say('name');
    return (
      <Screen header={{ title }} shows={reading}>
        <EmptyView scene="common_pic_noplan" message={say('noPlans')} />
      </Screen>
    );
  }

  const { plan, cameras } = answer;
  const paint = product().paintOf(plan.grade);
  const current = from.deviceId ? cameras.find(({ deviceId }) => deviceId === from.deviceId) : undefined;
  const camera = { ...from, velkaroPaasFlag: current && Boolean(current.velkaroPaasFlag) };
  const tellsBehindCard = product().rightsBehind === 'card';
  const showRights = () =>
    ask(async () => {
      const rights = await plansApi.getPlanRights(plan.id);
      if (isFocused()) showPlanRights(plan, rights, camera);
    }, tellFailure);
  const glyphs = (
    <>
      {!tellsBehindCard && (
        <HeaderIcon
          icon="info"
          size={26}
          color={colors.white}
          label={t('equity.equityTips')}
          busy={busy}
          onPress={showRights}
          elementId={idOf('plan.rights')}
        />
      )}
      {plan.renewFlag && (
        <HeaderIcon
          icon="payCard"
          size={26}
          color={colors.white}
          label={t('page.title.renewInfo')}
          onPress={() => navigate('renewal', { ...from, strategyId: plan.id })}
          elementId={idOf('plan.renewal')}
        />
      )}
    </>
  );
  return (
    <Screen
      header={{ title: say('name'), color: colors.white, background: 'transparent', right: glyphs }}
      background={
        <LevelGround picture={paint.strategyDetailBg} shape={750 / 474} color={paint.goodsEquityTab} />
      }
      foot={<PlanActions key={plan.id} plan={plan} camera={camera} reload={reload} />}
    >
      <OwnPlanCard
        plan={plan}
        arrow={tellsBehindCard}
        busy={busy}
        onPress={tellsBehindCard ? showRights : undefined}
        elementId={idOf('plan.card')}
        style={styles.card}
      />
      <PlanCameras plan={plan} cameras={cameras} current={from} />
    </Screen>
  );
}

/** The plan that is asked for, or the first one of a camera that may have none. */
async function readPlan(strategyId: Plan['id'] | undefined, from: DeviceTriple) {
  const id = await planAskedFor(strategyId, from);
  if (id === undefined) return { plan: undefined };
  return plansApi.getPlan(id);
}

const styles = StyleSheet.create({
  card: { marginTop: 12, boxShadow: '0 4px 12px rgba(0,0,0,0.12)' },
});
