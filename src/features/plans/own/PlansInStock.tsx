import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { useTask } from '../../../core/screen/useTask';
import { EmptyView } from '../../../core/ui/EmptyView';
import { List } from '../../../core/ui/List';
import { PageTitle } from '../../../core/ui/PageTitle';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { pageMargin } from '../../../core/ui/window';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { confirmed } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t, useTexts } from '../../../service/texts';
import { type FoldedCamera, hasRoom, without } from '../cameras';
import { changeCameras } from '../changeCameras';
import { OwnPlanCard } from '../OwnPlanCard';
import { nameOfPlan } from '../planLines';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import type { Plan } from '../records';
import { useNavigation, useParams } from '../routes';
import { sendPlanView } from '../sendPlanView';
import { useCamera } from '../useCamera';
import { say } from '../words';

/** The user's plans that have room for another camera. One is put to use for the camera in question, or for any. */
export function PlansInStock() {
  const t = useTexts();
  const { navigate, popTo, isFocused } = useNavigation();
  const moveOn = useMoveOn();
  const { busy, run } = useTask();
  const { velkaroPaasFlag } = useParams<'stock'>();
  const camera = useCamera();
  const isForCamera = Boolean(camera.deviceId);
  const stock = useLoad(() => plansApi.getStock(camera));
  const { answer, reload } = stock;
  const [chosen, setChosen] = useState<Plan['id']>();
  const isThere = answer !== undefined;

  useEffect(() => {
    if (isThere) sendPlanView(product().screens.stock);
  }, [isThere]);

  const { plans = [], lenses = 1 } = answer ?? {};
  const { explainsStock, clearsChoice, sorts } = product();
  const valid = plans.filter(({ strategyStatus }) => strategyStatus !== 'expired').sort(sorts.stock);
  const available = valid.filter((plan) => hasRoom(plan, lenses));
  const others = explainsStock ? valid.filter((plan) => !hasRoom(plan, lenses)) : [];
  const rows = [...available, ...others];
  const plan = available.find(({ id }) => id === chosen);

  /** The page keeps still from the press on, so that what is asked about is what is put to use. */
  const activate = (plan: Plan) =>
    run(async () => {
      // Where nobody says how the camera is connected, nothing more is asked than whether the plan is meant.
      const service = explainsStock ? await plansApi.getService(camera).catch(() => undefined) : undefined;
      if (explainsStock && !(isFocused() && (await isMeant(plan, service?.fourBall)))) return;
      // The host doesn't always say whose camera it is.
      const isOwn = Boolean(velkaroPaasFlag ?? service?.deviceInfo?.velkaroPaasFlag);
      const added = [{ ...withLenses(camera, lenses), velkaroPaasFlag: isOwn }];
      if (await changeCameras(plan.id, (linked) => [...linked, ...without(added, linked)])) {
        toast.info(say('activated'));
        moveOn(() => popTo('service', camera));
      } else {
        toast.info(t('service.bind.limitout'));
        await reload();
      }
    }, tellFailure);

  function choose() {
    if (plan && isForCamera) activate(plan);
    else if (plan) navigate('chooser', { deviceId: undefined, strategyId: plan.id });
  }

  const title = t('service_deactivated_plan_list_available_plan');
  const headOfOthers = (
    <View style={styles.head}>
      <Text size={17} bold role="heading">
        {t('service_deactivated_plan_list_unavailable_plan')}
      </Text>
      {lenses > 1 && (
        <Text size={13} dim style={styles.reason}>
          {t('service_deactivated_plan_list_unavailable_plan_tips', { lenses })}
        </Text>
      )}
    </View>
  );
  const none = <EmptyView scene="common_pic_noplan" message={say('noPlans')} style={styles.none} />;
  return (
    <Screen
      noScroll
      title={title}
      header={{ title: say('name') }}
      shows={stock}
      foot={
        <Footer>
          <Button busy={busy} disabled={!plan} onPress={choose} elementId={idOf('stock.activate')}>
            {say('activate')}
          </Button>
        </Footer>
      }
    >
      <View role="radiogroup" style={styles.page}>
        <List
          data={rows}
          keyExtractor={({ id }) => String(id)}
          initialNumToRender={5}
          contentContainerStyle={rows.length > 0 && styles.plans}
          ListHeaderComponent={
            <>
              <PageTitle>{title}</PageTitle>
              {available.length === 0 && rows.length > 0 && none}
            </>
          }
          instead={none}
          renderItem={(plan, index) => {
            const isAvailable = index < available.length;
            return (
              <>
                {index === available.length && headOfOthers}
                <OwnPlanCard
                  plan={plan}
                  checked={isAvailable && plan.id === chosen}
                  disabled={!isAvailable}
                  onPress={() => setChosen(clearsChoice && plan.id === chosen ? undefined : plan.id)}
                  elementId={idOf('stock.plan')}
                  style={[styles.plan, !isAvailable && styles.closed]}
                />
              </>
            );
          }}
        />
      </View>
    </Screen>
  );
}

/** A plan that is put to use runs on from then, and a camera on mobile data costs more. */
const isMeant = (plan: Plan, onMobileData = false) =>
  confirmed({
    title: t('cloudStorageDetail.action.activePlan'),
    content: `${nameOfPlan(plan)}\n${t(
      onMobileData ? '4GZudiradudurer.alert.openPlan' : 'cloudStorageDetail.myUnenabledCloud.confirmActivate',
    )}`,
    confirmText: t('button.enablePlan'),
    cancelText: t('cloudStorageDetail.myUnenabledCloud.cancel'),
    elementId: idOf('stock.confirm'),
  });

/** A camera with several lenses is one, under its first channel. */
function withLenses(camera: FoldedCamera, lenses: number): FoldedCamera {
  if (lenses <= 1) return camera;
  return { ...camera, channelId: '0', multiViewChannelList: Array.from({ length: lenses }, () => camera) };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  plans: { paddingBottom: 12 },
  plan: { marginBottom: 12 },
  none: { marginTop: 24 },
  closed: { opacity: 0.6 },
  head: { gap: 6, paddingHorizontal: pageMargin, paddingTop: 20, paddingBottom: 12 },
  reason: { lineHeight: 18 },
});
