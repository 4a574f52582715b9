import { useLookAfter } from '../../core/screen/useLookAfter';
import { isOnline, panelStore } from './panel';
import { readDevice } from './readDevice';

/** Looks after a device that is away: the notice of its return may get lost. One that is gone never comes back. */
export function DeviceWatch() {
  const isAwaited = panelStore.useStore(({ panel }) => !isOnline(panel.device) && !panel.isGone);
  useLookAfter(isAwaited ? () => readDevice({ isQuiet: true }) : undefined);
  return null;
}
