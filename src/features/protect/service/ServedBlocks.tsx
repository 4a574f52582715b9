import { cloudPicture } from '../../../pictures/names';
import { useTexts } from '../../../service/texts';
import { DaysTogether } from '../../plans/camera/DaysTogether';
import { EntryCard } from '../../plans/camera/EntryCard';
import { FiguresCard } from '../../plans/camera/FiguresCard';
import { GuideTarget } from '../../plans/camera/guideTargets';
import { DetectionEntry } from '../../plans/detection/DetectionEntry';
import type { KeptCamera } from '../../plans/keptPlans';
import type { CameraService } from '../../plans/records';
import type { ForOwnCamera } from '../../plans/routes';
import { useNavigation } from '../routes';
import { MoreRights } from './MoreRights';
import { storageText } from './storageText';

/** What a running plan brings its camera. */
export function ServedBlocks({
  service,
  week,
  level,
  camera,
}: {
  service: CameraService;
  week: KeptCamera['week'];
  level: string;
  camera: ForOwnCamera & { deviceId: string };
}) {
  const t = useTexts();
  const { push } = useNavigation();
  const { velkaroPaasFlag, ...triple } = camera;
  const {
    humanAlarmStrategy = false,
    inspectionStrategy = false,
    extraRights = [],
    accompanyDays = 0,
  } = service;
  return (
    <>
      <GuideTarget part="data">
        <FiguresCard
          figures={[
            { icon: 'storage', label: t('service.store.video'), value: week && storageText(week.useSpace) },
            { icon: 'film', label: t('device.number.videos'), value: week?.recordCnt },
          ]}
          onPress={
            velkaroPaasFlag
              ? () => push('QuvoProtectDataDetail', { ...triple, humanAlarmStrategy, inspectionStrategy })
              : undefined
          }
          elementId="QuvoProtectServiceDetail_skipdatadetail_dde184"
        />
      </GuideTarget>
      {humanAlarmStrategy && (
        <DetectionEntry camera={camera} picture="icon_aidetectionrukou_basic">
          {t('service.AI.introduction')}
        </DetectionEntry>
      )}
      {inspectionStrategy && (
        <EntryCard
          part="inspection"
          picture={cloudPicture(`icon_xunjianrukou_${level}`)}
          title={t('inspection.home.title')}
          onPress={() => push('QuvoInspectionHome', triple)}
          elementId="QuvoProtectServiceDetail_skipInspection_dbb58b"
        >
          {t('service.inspection.introduction')}
        </EntryCard>
      )}
      <MoreRights
        rights={humanAlarmStrategy ? [...extraRights, 'humanAlarmStrategy'] : extraRights}
        level={level}
        camera={triple}
      />
      <DaysTogether level={level}>{t('device.accompany.day', { days: Number(accompanyDays) })}</DaysTogether>
    </>
  );
}
