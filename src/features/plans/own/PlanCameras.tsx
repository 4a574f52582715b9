import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendScreenClick } from '../../../core/reports/analytics';
import { Card } from '../../../core/ui/Card';
import { Divider } from '../../../core/ui/Divider';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { Button } from '../../../service/components/Button';
import { useTexts } from '../../../service/texts';
import { foldLenses, isRunning, keyOf, seatsText, tripleOf } from '../cameras';
import { CameraRow } from '../chooser/CameraRow';
import { idOf, product } from '../product';
import type { Plan, PlanCamera } from '../records';
import { useNavigation } from '../routes';
import { say } from '../words';

/** The cameras that a plan covers. Each leads to its own page; the one that the user has come from, if at all, back. */
export function PlanCameras({
  plan,
  cameras,
  current,
}: {
  plan: Plan;
  cameras: readonly PlanCamera[];
  current: DeviceTriple;
}) {
  const t = useTexts();
  const { push, popTo, navigate } = useNavigation();
  const { returnsToCamera } = product();
  const rows = foldLenses(cameras);
  const isOver = plan.strategyStatus === 'expired';
  const manage = () => {
    sendScreenClick({ v_element_id: 'vPackageDetails_ManageDevice', v_screen_name: 'vPackageDetails' });
    const from = returnsToCamera ? tripleOf(current) : { deviceId: undefined };
    navigate('chooser', { ...from, strategyId: plan.id });
  };
  const wayTo = (camera: PlanCamera) => {
    if (keyOf(camera) !== keyOf(current)) return () => push('service', tripleOf(camera));
    return returnsToCamera ? () => popTo('service', tripleOf(camera)) : undefined;
  };
  return (
    <View style={styles.cameras}>
      <View style={styles.head}>
        <Text size={17} bold role="heading">
          {t('service_plan_detail_camera')}
        </Text>
        <Text size={15} dim>
          {seatsText(plan)}
        </Text>
      </View>
      {(rows.length > 0 || !isOver) && (
        <Card>
          {rows.map((camera, index) => (
            <View key={keyOf(camera)}>
              {index > 0 && <Divider style={styles.divider} />}
              <CameraRow camera={camera} onPress={wayTo(camera)} elementId={idOf('plan.camera')} />
            </View>
          ))}
          {rows.length === 0 && (
            <EmptyView scene="defaultNoDevice" message={say('coversNothing')} style={styles.none} />
          )}
        </Card>
      )}
      {isRunning(plan) && !plan.freeFlag && (
        <Button type="ghost" onPress={manage} elementId={idOf('plan.manage')} style={styles.manage}>
          {t('service_plan_detail_camera_management')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cameras: { paddingTop: 24, paddingBottom: 32, gap: 12 },
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingHorizontal: pageMargin,
  },
  // Where the names begin.
  divider: { marginStart: 72 },
  none: { minHeight: 220, paddingBottom: 24 },
  manage: { marginHorizontal: pageMargin },
});
