import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { t, useTexts } from '../../../service/texts';
import { isRunning } from '../cameras';
import { OwnPlanCard } from '../OwnPlanCard';
import { footFor } from '../own/CardButton';
import { planStore, useKeptCamera } from '../planCache';
import { expiredText } from '../planLines';
import { plansApi } from '../plansApi';
import { idOf } from '../product';
import type { Plan } from '../records';
import { useNavigation } from '../routes';
import { SubscribeButton } from '../toShop/SubscribeButton';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { CameraHead } from './CameraHead';

/** The plans that protect a camera: the one in use, and those in line. */
export function CameraPlans() {
  const t = useTexts();
  const { navigate } = useNavigation();
  const triple = useCamera();
  const service = useKeptCamera(triple)?.service;
  const news = useLoad(() => plansApi.getListedService(triple), {
    keep: (service) => planStore.dispatch.planCache.keepCamera({ camera: triple, service }),
  });
  const { strategyList: plans = [], deviceInfo = {}, fourBall } = service ?? {};
  const [first] = plans;
  const camera = { ...triple, velkaroPaasFlag: deviceInfo.velkaroPaasFlag };

  if (!service) return <Screen shows={{ ...news, answer: service }} />;

  const having = (status: Plan['strategyStatus']) =>
    plans.filter(({ strategyStatus }) => strategyStatus === status);
  const [running, waiting] = [plans.filter(isRunning), having('waiting')];
  const groups = [
    { title: t('tabs.InService'), plans: running, elementId: idOf('cameraPlans.running') },
    { title: t('common.waitting'), plans: waiting, elementId: idOf('cameraPlans.waiting') },
    { title: t('service.status.expiredPlans'), plans: having('expired') },
  ].filter((group) => group.plans.length > 0);
  return (
    <Screen
      titleFadesIn
      header={{ title: deviceInfo.deviceName }}
      foot={footFor(
        plans,
        triple,
        <Footer>
          <SubscribeButton
            at="cameraPlans"
            camera={camera}
            onMobileData={fourBall}
            elementId={idOf('cameraPlans.subscribe')}
            stockId={idOf('cameraPlans.stock')}
          />
        </Footer>,
      )}
    >
      <CameraHead device={deviceInfo}>
        <Text size={13} dim>
          {endOf([...running, ...waiting]) ?? (first && expiredText(first.endTime))}
        </Text>
      </CameraHead>
      <View style={styles.plans}>
        {groups.map(({ title, plans, elementId }) => (
          <View key={title} style={styles.group}>
            <Text size={17} bold role="heading" style={styles.heading}>
              {title}
            </Text>
            {plans.map((plan) => (
              <OwnPlanCard
                key={plan.id}
                plan={plan}
                arrow
                onPress={() => navigate('plan', { ...triple, strategyId: plan.id })}
                elementId={elementId}
              />
            ))}
          </View>
        ))}
        {groups.length === 0 && <EmptyView scene="common_pic_noplan" message={say('noPlans')} />}
      </View>
    </Screen>
  );
}

/** Until when the camera is protected by all of its plans, or when one of them is paid again. */
function endOf(plans: readonly Plan[]) {
  const last = plans.find(({ renewFlag }) => renewFlag) ?? plans.at(-1);
  return last?.renewFlag
    ? t('result.freeStrategy.renew', { time: last.nextDeductTime || last.endTime })
    : last && t('service.time.expiry', { date: last.endTime });
}

const styles = StyleSheet.create({
  plans: { gap: 20, paddingTop: 8, paddingBottom: 32 },
  group: { gap: 12 },
  heading: { paddingHorizontal: pageMargin },
});
