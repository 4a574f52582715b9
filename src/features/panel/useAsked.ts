import { useLoad } from '../../core/screen/useLoad';
import { isOnline, panelStore, useOnline } from './panel';
import { readDevice } from './readDevice';

/** What the device itself answers. While it is away, or can't be asked again, nobody knows that. */
export function useAsked<Answer>(ask: () => Promise<Answer>) {
  const isThere = useOnline();
  const asked = useLoad(() => askIfThere(ask), { about: isThere, forgets: true });
  return isThere ? asked : { ...asked, answer: undefined, loading: false, failed: true };
}

async function askIfThere<Answer>(ask: () => Promise<Answer>) {
  const isThere = () => isOnline(panelStore.getState().panel.device);
  if (!isThere()) await readDevice();
  return isThere() ? ask() : undefined;
}
