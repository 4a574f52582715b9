import type { CameraService } from '../../features/plans/records';
import { t } from '../../service/texts';

/** What the button says that leads from a camera to the shop. */
export function purchaseText(status: CameraService['strategyStatus']) {
  const isServed = status === 'using' || status === 'soonExpired';
  return t(isServed ? 'page.title.plusStrategy' : 'button.buy');
}
