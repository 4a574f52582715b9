import { t } from '../../../service/texts';
import type { CameraService } from '../records';

/** What the button says that leads from a camera to the shop. */
export function purchaseText(status: CameraService['strategyStatus']) {
  const isServed = status === 'using' || status === 'soonExpired';
  return t(isServed ? 'page.title.plusStrategy' : 'button.buy');
}
