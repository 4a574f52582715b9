import { useEffect } from 'react';
import { sendScreenView } from '../../core/reports/analytics';
import { useSetting, useSettings } from '../../core/screen/useSetting';
import { toast } from '../../core/ui/toast';
import { Screen } from '../../service/components/Screen';
import { SwitchRow } from '../../service/components/SwitchRow';
import { confirmed } from '../../service/components/showDialog';
import { tellFailure } from '../../service/failures';
import { AiSettings } from '../plans/detection/AiSettings';
import { useCamera } from '../plans/useCamera';
import { snapshotsApi } from './snapshotsApi';
import { useTexts } from './texts';

/** Whether the cloud keeps a camera's snapshots, and what it looks for on them. */
export function SnapshotSettings() {
  const t = useTexts();
  const camera = useCamera();
  const settings = useSettings(() => snapshotsApi.getSwitches(camera));
  const { answer } = settings;
  const isThere = answer !== undefined;
  useEffect(() => {
    if (isThere) sendScreenView({ v_screen_name: 'vSetting' });
  }, [isThere]);
  const tellDone = () => toast.info(t('switch.status.success'));
  const keepPictures = useSetting(settings, {
    sets: (keeps: boolean) => ({ keeps }),
    confirm: async (next) =>
      next || confirmed({ content: t('glintra_settings_cloud_picture_disable_confirm_popup') }),
    write: async (next) => {
      await snapshotsApi.keepPictures(camera, next);
      tellDone();
    },
    onFailure: (reason) => tellFailure(reason, t('result.failure.setting')),
  });
  return (
    <Screen title={t('button.setting')} shows={settings}>
      <SwitchRow
        icon="picture"
        title={t('glintra_introduction_compare_benefits_cloud_picture')}
        subtitle={t('glintra_settings_cloud_picture_explain')}
        value={answer?.keeps ?? false}
        {...keepPictures}
        failed={keepPictures.failed || answer?.keeps === undefined}
        noDivider
        elementId="Glintra_settings_storageSwitch_ebecb6"
      />
      {answer && (
        <AiSettings
          camera={camera}
          settings={settings}
          onDone={tellDone}
          idOf={() => 'Glintra_settings_aiDetection_58a46d'}
        />
      )}
    </Screen>
  );
}
