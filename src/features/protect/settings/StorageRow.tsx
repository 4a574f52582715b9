import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { type Settings, useSetting } from '../../../core/screen/useSetting';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { colors } from '../../../service/colors';
import { SwitchRow } from '../../../service/components/SwitchRow';
import { confirmed } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t, useTexts } from '../../../service/texts';
import { type AiSwitch, knownSwitches } from '../../plans/detection/aiTypes';
import { plansApi } from '../../plans/plansApi';
import { useNavigation } from '../routes';
import { type ProtectSwitches, switchesApi } from '../switchesApi';

/** Whether the cloud keeps what a camera records. */
export function StorageRow({
  camera,
  settings,
}: {
  camera: DeviceTriple;
  settings: Settings<ProtectSwitches>;
}) {
  const t = useTexts();
  const { isFocused } = useNavigation();
  const { keeps = false, ai } = settings.answer ?? {};
  const setting = useSetting(settings, {
    sets: (keeps: boolean) => ({ keeps }),
    confirm: (next) => (next ? mayUseData(camera, isFocused) : mayStop(ai)),
    write: async (next) => {
      await switchesApi.keepRecordings(camera, next);
      toast.info(t(next ? 'switch.status.success' : 'switch.cloud.status.success'));
    },
    onFailure: (reason) => tellFailure(reason, t('common.operateFail')),
  });
  return (
    <SwitchRow
      icon="cloud"
      title={t('switch.storageSwitch')}
      subtitle={t('switch.cloud.tip')}
      value={keeps}
      {...setting}
      elementId="QuvoProtectSetting_cloudStorage_ebecb6"
      testID="setting-cloud"
    />
  );
}

/** A camera may pay for every byte. Where nobody knows, its owner does. */
async function mayUseData(camera: DeviceTriple, isStillThere: () => boolean) {
  const usesMobileData = await plansApi.getService(camera).then(
    ({ fourBall }) => fourBall === true,
    () => true,
  );
  if (!usesMobileData) return true;
  const question = { content: t('4GZudiradudurer.alert.selectDevice'), elementId: 'QuvoProtectSetting' };
  return isStillThere() && confirmed(question);
}

/** AI detection looks at what is kept. */
const mayStop = (ai?: AiSwitch[]) =>
  confirmed({
    content: (
      <>
        <Text align="center">{t('switch.cloud.tip')}</Text>
        {knownSwitches(ai).length > 0 && (
          <Text size={13} align="center" color={colors.error} style={{ marginTop: 10 }}>
            {t('switch.cloud.closewarning')}
          </Text>
        )}
      </>
    ),
    cancelId: 'intelligent_setting_close_confirm_3b9777',
    confirmId: 'intelligent_setting_close_confirm_5e3195',
  });
