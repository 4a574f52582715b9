/*
 * Makes one request for the week and feeds both cards from its answer, so the figures and the
 * chart belong to the same moment. Until it arrives, NotThere shows the spinner or the failure.
 */
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { useLoad } from '../../../core/screen/useLoad';
import { useTexts } from '../../../service/texts';
import { FiguresCard } from '../../plans/camera/FiguresCard';
import { DetectionWeek } from '../../plans/detection/DetectionWeek';
import { dataApi } from './dataApi';
import { NotThere } from './NotThere';
import { SideCards } from './SideCards';

/** The recordings of the last seven days, and what the AI found in them. */
export function RecordingsSide({ camera }: { camera: DeviceTriple }) {
  const t = useTexts();
  // The rest keeps the state and the reload function together, so that NotThere can offer a retry
  // of this very request.
  const { answer, ...loaded } = useLoad(() => dataApi.getRecordings(camera));
  if (!answer) return <NotThere {...loaded} />;
  return (
    <SideCards>
      <FiguresCard
        figures={[
          { icon: 'film', label: t('device.number.videos'), value: answer.recordCnt },
          { icon: 'tag', label: t('device.label.videos'), value: answer.aiRecordCnt },
        ]}
      />
      <DetectionWeek title={t('device.label.charts.videos')} total={answer.total} days={answer.days} />
    </SideCards>
  );
}
