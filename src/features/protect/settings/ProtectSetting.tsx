import { useSettings } from '../../../core/screen/useSetting';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useStay } from '../../../service/useStay';
import { AiSettings } from '../../plans/detection/AiSettings';
import { aiTypes } from '../../plans/detection/aiTypes';
import { useCamera } from '../../plans/useCamera';
import { switchesApi } from '../switchesApi';
import { InspectionSettings } from './InspectionSettings';
import { StorageRow } from './StorageRow';

/** What the cloud may do for a camera. */
export function ProtectSetting() {
  const t = useTexts();
  const camera = useCamera();
  const settings = useSettings(() => switchesApi.getSwitches(camera));
  useStay('vSetting');
  return (
    <Screen title={t('button.setting')} shows={settings}>
      <StorageRow camera={camera} settings={settings} />
      <AiSettings
        camera={camera}
        settings={settings}
        groupId="intelligent_setting_a99ee9"
        idOf={(type) => `QuvoProtectSetting_AI_458a46_${aiTypes.indexOf(type)}`}
      />
      {settings.answer?.hasInspection && <InspectionSettings camera={camera} settings={settings} />}
    </Screen>
  );
}
