import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { Text } from '../../../core/ui/Text';
import { useTexts } from '../../../service/texts';
import { useAwaitedOrders } from '../awaitedOrders';
import type { CameraService } from '../records';

/** Tells of a plan that was paid for a camera, and isn't there yet: who sees it without one would buy another. */
export function AwaitedPlan({ service, camera }: { service: CameraService; camera: DeviceTriple }) {
  const t = useTexts();
  if (!useAwaitedOrders(service, camera)) return null;
  return (
    <Text size={14} dim>
      {t('result.freeStrategy.onItsWay')}
    </Text>
  );
}
