/*
 * Lists the rounds of the daily inspection with their times and lets RoundTimeCard change them.
 * Reading and writing use the same list of cameras, and the cards share one settings object.
 */
import { useSettings } from '../../../core/screen/useSetting';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useCamera } from '../../plans/useCamera';
import { useParams } from '../routes';
import { inspectionApi } from './inspectionApi';
import { RoundTimeCard } from './RoundTimeCard';

/** When the daily inspections run. After a purchase that is set for several cameras at once. */
export function InspectionTime() {
  const t = useTexts();
  const camera = useCamera();
  // Without a list in the route the page is about the current camera alone. orderId may be missing
  // and is handed on with each write.
  const { devices = [camera], orderId } = useParams<'QuvoInspectionTime'>();
  const settings = useSettings(async () => ({ rounds: await inspectionApi.getRoundTimes(devices) }));
  // A card is the last one when all the others are 'off': with on, off, off that holds for the
  // first only.
  const rounds = settings.answer?.rounds;
  return (
    <Screen title={t('inspection.home.time.settings')} shows={settings}>
      {rounds?.map((round, position) => (
        <RoundTimeCard
          key={round.index}
          round={round}
          position={position}
          isLast={rounds.every((other) => other === round || other.switchStatus === 'off')}
          isForMany={devices.length > 1}
          settings={settings}
          write={(change) => inspectionApi.changeRoundTime(devices, round, change, orderId)}
        />
      ))}
    </Screen>
  );
}
