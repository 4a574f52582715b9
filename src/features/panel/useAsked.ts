import { useLoad } from '../../core/screen/useLoad';
import { isOnlineNow, useOnline } from './panel';
import { readDevice } from './readDevice';

/** What the device itself answers. While it is away, or can't be asked again, nobody knows that. */
export function useAsked<Answer>(ask: () => Promise<Answer>) {
  const isOnline = useOnline();
  const asked = useLoad(() => askIfThere(ask), { about: isOnline, forgets: true });
  return isOnline ? asked : { ...asked, answer: undefined, loading: false, failed: true };
}

async function askIfThere<Answer>(ask: () => Promise<Answer>) {
  if (!isOnlineNow()) await readDevice();
  return isOnlineNow() ? ask() : undefined;
}
