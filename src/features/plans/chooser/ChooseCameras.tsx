import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listText } from '../../../core/language/commonTexts';
import { wasLost } from '../../../core/screen/failures';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { useTask } from '../../../core/screen/useTask';
import { useUnsaved } from '../../../core/screen/useUnsaved';
import { EmptyView } from '../../../core/ui/EmptyView';
import { List } from '../../../core/ui/List';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { confirmed, showDialog } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t, useTexts } from '../../../service/texts';
import { areSame, type FoldedCamera, keyOf, seatsFor, tripleOf, without } from '../cameras';
import { OwnPlanCard } from '../OwnPlanCard';
import { timeBesideSeats } from '../planLines';
import { idOf, product } from '../product';
import type { Plan } from '../records';
import { useNavigation, useParams } from '../routes';
import { sendPlanView } from '../sendPlanView';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { CameraRow } from './CameraRow';
import { obstacleTo } from './cameraChoice';
import { SeatBar } from './SeatBar';
import { useCameraChoice } from './useCameraChoice';

/** Which cameras a plan covers. */
export function ChooseCameras() {
  const t = useTexts();
  const { popTo } = useNavigation();
  const moveOn = useMoveOn();
  const { busy, run } = useTask();
  const { strategyId, fromBuy = false, isQuvoCard = false } = useParams<'chooser'>();
  const camera = useCamera();
  const { returnsToCamera, savesOnlyChanges, saysSaved } = product();
  const choice = useCameraChoice(strategyId);
  const { plan, linked, cameras, chosen, borrowed } = choice;
  const chosenKeys = chosen.map(keyOf);
  const linkedKeys = linked.map(keyOf);
  const [seatsPassed, setSeatsPassed] = useState(false);

  useEffect(() => {
    if (plan) sendPlanView(product().screens.chooser, plan);
  }, [plan]);

  const isChanged = !areSame(chosen, linked);
  const hasNews = isChanged || fromBuy || !savesOnlyChanges;
  const isUnused = fromBuy && plan !== undefined && linked.length === 0;
  useUnsaved(isChanged || isUnused, (leave) =>
    isUnused
      ? askAboutUnused(() => {
          toast.info(t('result.unused.toast'));
          moveOn(() => popTo('plans', { tablabelIndex: 'waiting' }));
        })
      : askAboutUnsaved(leave),
  );

  const save = () =>
    run(
      async () => {
        if (isChanged && !(await choice.save())) return;
        if (saysSaved) toast.info(saysSaved());
        const [only, ...others] = chosen;
        const next = others.length === 0 ? only : returnsToCamera && camera;
        moveOn(() => {
          if (camera.deviceId && next) popTo('service', tripleOf(next));
          else popTo('plans', { tablabelIndex: 'using' });
        });
      },
      (reason) => tellFailure(reason, wasLost(reason) ? undefined : say('notSaved')),
      async () => plan !== undefined && isMeant(plan, chosen, without(chosen, linked)),
    );

  /** The plan's own cameras can always be chosen. */
  const isOwn = (camera: FoldedCamera) => linkedKeys.includes(keyOf(camera));
  const obstacleOf = (camera: FoldedCamera) =>
    plan && !isOwn(camera)
      ? obstacleTo(camera, { seats: plan.allowDeviceNum, ownPlatformOnly: isQuvoCard })
      : undefined;

  const seats = plan && <SeatBar taken={seatsFor(chosen)} seats={plan.allowDeviceNum} level={plan.grade} />;
  return (
    <Screen
      noScroll
      header={{ title: t('service_plan_detail_linked_camera') }}
      shows={{ ...choice, answer: plan }}
      foot={
        <Footer>
          <Button
            onPress={save}
            busy={busy}
            disabled={chosen.length === 0 || !hasNews}
            elementId={idOf('chooser.save')}
          >
            {t('button.ok')}
          </Button>
        </Footer>
      }
    >
      <View style={styles.page}>
        {seatsPassed && <View style={styles.pinned}>{seats}</View>}
        <List
          data={[...cameras.filter((camera) => !obstacleOf(camera)), ...cameras.filter(obstacleOf)]}
          keyExtractor={keyOf}
          onScroll={({ nativeEvent }) => setSeatsPassed(nativeEvent.contentOffset.y > cardHeight)}
          ListHeaderComponent={
            plan && (
              <OwnPlanCard plan={plan} lines={timeBesideSeats(plan)} style={styles.card}>
                {seats}
              </OwnPlanCard>
            )
          }
          renderItem={(camera) => {
            const obstacle = obstacleOf(camera);
            const hasOther = camera.strategyFlag && !isOwn(camera);
            return (
              <View style={styles.row}>
                <CameraRow
                  camera={camera}
                  note={obstacle ?? (hasOther ? say('hasPlan') : undefined)}
                  checked={chosenKeys.includes(keyOf(camera))}
                  disabled={obstacle !== undefined}
                  onPress={choice.toggle}
                  elementId={idOf('chooser.camera')}
                />
              </View>
            );
          }}
          instead={<EmptyView scene="defaultNoDevice" message={say('noCameras')} />}
          ListFooterComponent={
            borrowed > 0 ? (
              <Text size={12} dim align="center" style={styles.borrowed}>
                {t('common.tip.hasSharedDevice', { number: borrowed })}
              </Text>
            ) : null
          }
        />
      </View>
    </Screen>
  );
}

/** How far the page scrolls until the card's own count of seats is out of sight. */
const cardHeight = 150;

/** Asks before a plan covers cameras that are on mobile data, or takes some that leave another plan for it. */
async function isMeant(plan: Plan, chosen: readonly FoldedCamera[], added: readonly FoldedCamera[]) {
  const onMobileData = chosen.filter(({ fourBall }) => fourBall);
  if (onMobileData.length > 0) {
    const names = listText(onMobileData.map(({ deviceName = '' }) => deviceName));
    const content = `${t('4GZudiradudurer.alert.selectDevice')}\n${names}`;
    if (!(await confirmed({ content, elementId: idOf('chooser.mobileData') }))) return false;
  }
  const isShared = plan.renewFlag || plan.allowDeviceNum > 1;
  const leave = added.some(
    ({ strategyFlag, allowDeviceNumber = 0 }) => strategyFlag && allowDeviceNumber > 1,
  );
  if (!isShared || !leave) return true;
  return confirmed({ content: t('service.hasbind.tip'), elementId: idOf('chooser.replace') });
}

const askAboutUnsaved = (leave: () => void) =>
  showDialog({
    title: t('component:notice'),
    content: t('common:unsaved'),
    confirmText: say('leave'),
    cancelId: idOf('chooser.stay'),
    confirmId: idOf('chooser.leave'),
    onConfirm: leave,
  });

/** Asks whether a new plan is to be kept for later, when no camera was chosen for it. */
const askAboutUnused = (leave: () => void) =>
  showDialog({
    stacked: true,
    title: say('notice'),
    content: say('unused'),
    confirmText: t('strategy.nodevice.cancel'),
    cancelText: t('result.unused.button'),
    confirmId: idOf('chooser.continue'),
    cancelId: idOf('chooser.toStock'),
    onCancel: leave,
  });

const styles = StyleSheet.create({
  page: { flex: 1 },
  pinned: {
    position: 'absolute',
    start: 0,
    end: 0,
    zIndex: 1,
    paddingHorizontal: pageMargin,
    paddingVertical: 14,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0,0,0,0.08)',
  },
  card: { marginVertical: pageMargin },
  row: { marginHorizontal: pageMargin, marginBottom: 10, borderRadius: 14, backgroundColor: colors.white },
  borrowed: { padding: 20, lineHeight: 17 },
});
