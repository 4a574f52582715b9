import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { host } from '../../../core/bridge/operations';
import { useLoad } from '../../../core/screen/useLoad';
import { tellFailure } from '../../../service/failures';
import { DaysTogether } from '../../plans/camera/DaysTogether';
import { EntryCard } from '../../plans/camera/EntryCard';
import { GuideTarget } from '../../plans/camera/guideTargets';
import { keyOf } from '../../plans/cameras';
import { DetectionEntry } from '../../plans/detection/DetectionEntry';
import type { KeptCamera } from '../../plans/keptPlans';
import { planStore } from '../../plans/planCache';
import type { CameraService } from '../../plans/records';
import { useNavigation } from '../routes';
import { snapshotsApi } from '../snapshotsApi';
import { useTexts } from '../texts';
import { WeekFigures } from '../WeekFigures';

/** What a running plan brings its camera. */
export function ServedBlocks({
  service: { extraRights = [], accompanyDays },
  week,
  camera,
}: {
  service: CameraService;
  week: KeptCamera['week'];
  camera: DeviceTriple;
}) {
  const t = useTexts();
  const { push } = useNavigation();
  useLoad(() => snapshotsApi.getWeek(camera), {
    about: keyOf(camera),
    keep: ({ eventCount, aiRecordCount }) =>
      planStore.dispatch.planCache.keepCamera({ camera, week: { eventCount, aiRecordCount } }),
  });
  return (
    <>
      <GuideTarget part="data">
        <WeekFigures
          week={week}
          onPress={() => push('DataDetailChart', camera)}
          elementId="Glintra_DeviceIndex_toDataDetailChart_765fcc"
        />
      </GuideTarget>
      {extraRights.includes('recognizeImg') && (
        <DetectionEntry camera={camera} picture="iconAI">
          {t('glintra_management_benefit_ai_recognition_explain')}
        </DetectionEntry>
      )}
      {extraRights.includes('sdCardRecordDownload') && (
        <EntryCard
          part="recordings"
          picture="iconSDCard"
          title={t('service.introduce.title.sdcard')}
          onPress={() => host.openVideo({ queryType: '0', querySubType: '0', ...camera }).catch(tellFailure)}
          elementId="Glintra_DeviceIndex_toSDCard_b23ffa"
        >
          {t('glintra_beginner_guidance_sd_recordings_download_tips')}
        </EntryCard>
      )}
      {accompanyDays !== undefined && (
        <DaysTogether>{t('glintra_management_company_day', { days: Number(accompanyDays) })}</DaysTogether>
      )}
    </>
  );
}
