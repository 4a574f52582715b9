import { useSettings } from '../../../core/screen/useSetting';
import { PageTitle } from '../../../core/ui/PageTitle';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useCamera } from '../../plans/useCamera';
import { useParams } from '../routes';
import { inspectionApi } from './inspectionApi';
import { SlotCard } from './SlotCard';

/** When the daily inspections run. After a purchase that is set for several cameras at once. */
export function InspectionTime() {
  const t = useTexts();
  const camera = useCamera();
  const { devices = [camera], orderId } = useParams<'QuvoInspectionTime'>();
  const settings = useSettings(async () => ({ slots: await inspectionApi.getSlots(devices) }));
  const slots = settings.answer?.slots;
  return (
    <Screen titleFadesIn header={{ title: t('inspection.home.time.settings') }} shows={settings}>
      <PageTitle>{t('inspection.home.time.settings')}</PageTitle>
      {slots?.map((slot, position) => (
        <SlotCard
          key={slot.index}
          slot={slot}
          position={position}
          isLast={slots.every((other) => other === slot || other.switchStatus === 'off')}
          isForMany={devices.length > 1}
          settings={settings}
          save={(changed) => inspectionApi.setSlot(devices, changed, orderId)}
        />
      ))}
    </Screen>
  );
}
