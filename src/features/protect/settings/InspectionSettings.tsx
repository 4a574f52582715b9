import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendScreenClick } from '../../../core/reports/analytics';
import { useSetting } from '../../../core/screen/useSetting';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { SettingsRow } from '../../../service/components/SettingsRow';
import { SwitchRow } from '../../../service/components/SwitchRow';
import { confirmed } from '../../../service/components/showDialog';
import { Toast } from '../../../service/components/Toast';
import { tellFailure } from '../../../service/failures';
import { t, useTexts } from '../../../service/texts';
import { inspectionApi } from '../inspection/inspectionApi';
import { useNavigation } from '../routes';
import type { InspectionSwitches } from '../switchesApi';
import { showLiveViewTips } from './LiveViewTips';
import { grantLiveView } from './liveView';

interface InspectionSettingsProps {
  camera: DeviceTriple;
  switches: InspectionSwitches;
  reload: () => Promise<void>;
}

/** Whether a camera is inspected every day, and what comes with that. */
export function InspectionSettings({ camera, switches, reload }: InspectionSettingsProps) {
  const t = useTexts();
  const { navigate } = useNavigation();
  const inspection = useSetting({
    value: switches.on,
    write: async (on) => {
      await inspectionApi.setSwitches(camera, { inspectSwitch: on ? 'on' : 'off' });
      await reload();
    },
    onFailure: tellFailure,
  });
  const off = !inspection.value;
  const quiet = off && styles.off;
  return (
    <View style={styles.card}>
      <SwitchRow
        icon="inspection"
        title={t('switch.inspection')}
        subtitle={t('switch.inspection.tip')}
        value={inspection.value}
        onChange={inspection.change}
        elementId="QuvoProtectSetting_inspectionSwitch_7a79cd"
      />
      <LiveViewRow camera={camera} on={switches.seesLiveView} disabled={off} reload={reload} />
      <ReportsRow camera={camera} on={switches.reports} disabled={off} reload={reload} />
      <SettingsRow
        title={t('page.title.detection')}
        disabled={off}
        onPress={() => navigate('QuvoInspectDetection', camera)}
        elementId="inspectionStrategy_device_SetDetect_96f75a"
        noDivider
        style={quiet}
      />
    </View>
  );
}

interface RowProps {
  camera: DeviceTriple;
  on: boolean;
  disabled: boolean;
  reload: () => Promise<void>;
}

function LiveViewRow({ camera, on, disabled, reload }: RowProps) {
  const t = useTexts();
  const liveView = useSetting({
    value: on,
    // The switch says no until the permission is given.
    confirm: (next) => (next ? grantLiveView(camera) : mayWithdraw()),
    write: async (next) => {
      if (!next) {
        await inspectionApi.setSwitches(camera, { authStatus: 'off' });
        Toast.info(t('switch.screen.premission.success'));
      }
      await reload();
    },
    onFailure: (reason) => tellFailure(reason, t('switch.screen.premission.failure')),
  });
  return (
    <SwitchRow
      title={t('switch.screen.premission')}
      extra={
        <Touchable
          onPress={showLiveViewTips}
          label={t('switch.premission.why.title')}
          elementId="inspectionStrategy_device_inspectSetup_bcc2a7"
          testID="screen-introduce"
          style={styles.why}
        >
          <Icon name="help" size={20} color={colors.secondaryTip} />
        </Touchable>
      }
      value={liveView.value}
      onChange={(next) => {
        sendScreenClick({ v_element_id: 'vScreenAuthorizationSetting', v_screen_name: screenName });
        liveView.change(next);
      }}
      disabled={disabled}
      elementId="InspectionStrategy_switchSet_69eea8"
      testID="screenSwitch"
      style={disabled && styles.off}
    />
  );
}

const mayWithdraw = () =>
  confirmed({
    title: t('switch.screen.premission'),
    content: t('switch.screen.premission.tip'),
    cancelId: 'inspectionStrategy_premissionCancel_82cd27',
    confirmId: 'inspectionStrategy_premissionCancel_806787',
  });

function ReportsRow({ camera, on, disabled, reload }: RowProps) {
  const t = useTexts();
  const reports = useSetting({
    value: on,
    write: async (next) => {
      await inspectionApi.setSwitches(camera, { pushStatus: next ? 'on' : 'off' });
      if (!next) Toast.info(t('switch.report.close.success'));
      await reload();
    },
    onFailure: tellFailure,
  });
  return (
    <SwitchRow
      title={t('switch.report')}
      value={reports.value}
      onChange={(next) => {
        sendScreenClick({ v_element_id: 'vInspectionReportPushSetting', v_screen_name: screenName });
        reports.change(next);
      }}
      disabled={disabled}
      elementId="inspectionStrategy_device_inspectPush_9767b9"
      testID="pushSwitch"
      style={disabled && styles.off}
    />
  );
}

const screenName = 'inspectionStrategy';

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  off: { opacity: 0.5 },
  why: { minWidth: 32, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
});
