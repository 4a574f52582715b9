import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendScreenClick } from '../../../core/reports/analytics';
import { type Settings, useSetting } from '../../../core/screen/useSetting';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { toast } from '../../../core/ui/toast';
import { colors } from '../../../service/colors';
import { SettingsRow } from '../../../service/components/SettingsRow';
import { SwitchRow } from '../../../service/components/SwitchRow';
import { confirmed } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t, useTexts } from '../../../service/texts';
import { inspectionApi } from '../inspection/inspectionApi';
import { useNavigation } from '../routes';
import type { ProtectSwitches } from '../switchesApi';
import { showLiveViewTips } from './LiveViewTips';
import { mayGrantLiveView } from './liveView';

/** Whether a camera is inspected every day, and what comes with that. */
export function InspectionSettings({
  camera,
  settings,
}: {
  camera: DeviceTriple;
  settings: Settings<ProtectSwitches>;
}) {
  const t = useTexts();
  const { navigate, isFocused } = useNavigation();
  const { inspects = false, seesLiveView = false, reports = false } = settings.answer ?? {};
  const inspect = useSetting(settings, {
    sets: (inspects: boolean) => ({ inspects }),
    write: (on) => inspectionApi.setSwitches(camera, { inspectSwitch: on ? 'on' : 'off' }),
    onFailure: tellFailure,
  });
  const permit = useSetting(settings, {
    sets: (seesLiveView: boolean) => ({ seesLiveView }),
    confirm: (on) => (on ? mayGrantLiveView(camera, isFocused) : mayWithdraw()),
    write: async (on) => {
      await inspectionApi.setSwitches(camera, { authStatus: on ? 'on' : 'off' });
      if (!on) toast.info(t('switch.screen.premission.success'));
    },
    onFailure: (reason) => tellFailure(reason, t('switch.screen.premission.failure')),
  });
  const report = useSetting(settings, {
    sets: (reports: boolean) => ({ reports }),
    write: async (on) => {
      await inspectionApi.setSwitches(camera, { pushStatus: on ? 'on' : 'off' });
      if (!on) toast.info(t('switch.report.close.success'));
    },
    onFailure: tellFailure,
  });
  return (
    <View style={styles.card}>
      <SwitchRow
        icon="inspection"
        title={t('inspection.home.title')}
        subtitle={t('switch.inspection.tip')}
        value={inspects}
        {...inspect}
        elementId="QuvoProtectSetting_inspectionSwitch_7a79cd"
      />
      <View style={!inspects && styles.off}>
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
          value={seesLiveView}
          {...permit}
          onChange={(on) => {
            tellClick('vScreenAuthorizationSetting');
            permit.onChange(on);
          }}
          disabled={!inspects}
          elementId="InspectionStrategy_switchSet_69eea8"
          testID="screenSwitch"
        />
        <SwitchRow
          title={t('switch.report')}
          value={reports}
          {...report}
          onChange={(on) => {
            tellClick('vInspectionReportPushSetting');
            report.onChange(on);
          }}
          disabled={!inspects}
          elementId="inspectionStrategy_device_inspectPush_9767b9"
          testID="pushSwitch"
        />
        <SettingsRow
          title={t('page.title.detection')}
          disabled={!inspects}
          onPress={() => navigate('QuvoInspectDetection', camera)}
          elementId="inspectionStrategy_device_SetDetect_96f75a"
          noDivider
        />
      </View>
    </View>
  );
}

const mayWithdraw = () =>
  confirmed({
    title: t('switch.screen.premission'),
    content: t('switch.premission.why.tip'),
    cancelId: 'inspectionStrategy_premissionCancel_82cd27',
    confirmId: 'inspectionStrategy_premissionCancel_806787',
  });

const tellClick = (v_element_id: string) =>
  sendScreenClick({ v_element_id, v_screen_name: 'inspectionStrategy' });

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  off: { opacity: 0.5 },
  why: { minWidth: 32, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
});
