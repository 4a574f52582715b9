import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendScreenClick } from '../../../core/reports/analytics';
import { type Settings, useSetting } from '../../../core/screen/useSetting';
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
import type { ProtectSwitches } from '../switchesApi';
import { showLiveViewTips } from './LiveViewTips';
import { grantLiveView } from './liveView';

interface InspectionSettingsProps {
  camera: DeviceTriple;
  switches: ProtectSwitches;
  settings: Settings<ProtectSwitches>;
}

/** Whether a camera is inspected every day, and what comes with that. */
export function InspectionSettings({ camera, switches, settings }: InspectionSettingsProps) {
  const t = useTexts();
  const { navigate } = useNavigation();
  const change = useSetting(settings, {
    sets: (inspects: boolean) => ({ inspects }),
    write: (on) => inspectionApi.setSwitches(camera, { inspectSwitch: on ? 'on' : 'off' }),
    onFailure: tellFailure,
  });
  const off = !switches.inspects;
  const quiet = off && styles.off;
  return (
    <View style={styles.card}>
      <SwitchRow
        icon="inspection"
        title={t('inspection.home.title')}
        subtitle={t('switch.inspection.tip')}
        value={switches.inspects}
        onChange={change}
        elementId="QuvoProtectSetting_inspectionSwitch_7a79cd"
      />
      <LiveViewRow {...{ camera, settings }} on={switches.seesLiveView} disabled={off} />
      <ReportsRow {...{ camera, settings }} on={switches.reports} disabled={off} />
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
  settings: Settings<ProtectSwitches>;
}

function LiveViewRow({ camera, on, disabled, settings }: RowProps) {
  const t = useTexts();
  const { isFocused } = useNavigation();
  const change = useSetting(settings, {
    sets: (seesLiveView: boolean) => ({ seesLiveView }),
    // The switch says no until the permission is given.
    confirm: (next) => (next ? grantLiveView(camera, isFocused) : mayWithdraw()),
    write: async (next) => {
      if (next) return;
      await inspectionApi.setSwitches(camera, { authStatus: 'off' });
      Toast.info(t('switch.screen.premission.success'));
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
      value={on}
      onChange={(next) => {
        sendScreenClick({ v_element_id: 'vScreenAuthorizationSetting', v_screen_name: screenName });
        change(next);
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
    content: t('switch.premission.why.tip'),
    cancelId: 'inspectionStrategy_premissionCancel_82cd27',
    confirmId: 'inspectionStrategy_premissionCancel_806787',
  });

function ReportsRow({ camera, on, disabled, settings }: RowProps) {
  const t = useTexts();
  const change = useSetting(settings, {
    sets: (reports: boolean) => ({ reports }),
    write: async (next) => {
      await inspectionApi.setSwitches(camera, { pushStatus: next ? 'on' : 'off' });
      if (!next) Toast.info(t('switch.report.close.success'));
    },
    onFailure: tellFailure,
  });
  return (
    <SwitchRow
      title={t('switch.report')}
      value={on}
      onChange={(next) => {
        sendScreenClick({ v_element_id: 'vInspectionReportPushSetting', v_screen_name: screenName });
        change(next);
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
