/*
 * Loads up to two sets of data in one go and shows a card group for each set that was asked for.
 * Until there is an answer, NotThere takes the whole place and gets the rest of the load's state,
 * including the retry. The days card leads on to the report list, with the camera and the chosen
 * date as its params.
 */
import { useEffect } from 'react';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendScreenView } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { useTexts } from '../../../service/texts';
import { FiguresCard } from '../../plans/camera/FiguresCard';
import { useNavigation } from '../routes';
import { storageText } from '../service/storageText';
import { dataApi } from './dataApi';
import { HealthDays } from './HealthDays';
import { NotThere } from './NotThere';
import { SideCards } from './SideCards';
import { TroubleCard } from './TroubleCard';

/** What the inspections of the last days found; without AI detection, this is also where the recordings are counted. */
export function HealthSide({
  camera,
  showsStorage,
  showsInspections,
}: {
  camera: DeviceTriple;
  showsStorage: boolean;
  showsInspections: boolean;
}) {
  const t = useTexts();
  const { navigate } = useNavigation();
  // Both requests run side by side and succeed or fail together: if one is rejected, neither group
  // has data to show. A part that isn't wanted is undefined, which Promise.all passes through, and
  // the checks on recordings and health below then skip its cards.
  const { answer, ...loaded } = useLoad(async () => {
    const [recordings, health] = await Promise.all([
      showsStorage ? dataApi.getRecordings(camera) : undefined,
      showsInspections ? dataApi.getHealth(camera) : undefined,
    ]);
    return { recordings, health };
  });
  // The empty list makes this run once per mounting. It stands before the early return because
  // hooks must run in the same order on every render, so the view is also counted when loading
  // fails.
  useEffect(() => sendScreenView({ v_screen_name: 'vDataDeviceHealth' }), []);
  if (!answer) return <NotThere {...loaded} />;

  const { recordings, health } = answer;
  return (
    <SideCards>
      {recordings && (
        <FiguresCard
          figures={[
            { icon: 'storage', label: t('service.store.video'), value: storageText(recordings.useSpace) },
            { icon: 'film', label: t('device.number.videos'), value: recordings.recordCnt },
          ]}
        />
      )}
      {health && (
        <>
          <FiguresCard
            title={t(showsStorage ? 'service.Health.Overview' : 'common.data.view')}
            figures={[
              {
                icon: 'calendar',
                label: t('service.patrol.inspection.days'),
                value: health.serviceDays,
              },
              { icon: 'bell', label: t('service.Abnormal.conditions'), value: health.exceptNum },
            ]}
          />
          <TroubleCard types={health.types} />
          <HealthDays days={health.days} onOpen={(date) => navigate('QuvoReportList', { ...camera, date })} />
        </>
      )}
    </SideCards>
  );
}
