import type { StoreApi } from 'zustand/vanilla';
import { recordIn } from './json';
import { keptAnswers } from './keptAnswers';
import type { KeptModel } from './store';

/** Phones know the one model that is kept as `dataCache`: a text of its own, beside the version that wrote it. */
interface Saved {
  dataCache: string;
  _persist: string;
}

const version = 2;

/**
 * Brings a model back from the phone, and from then on keeps every change of it. What cannot be read, or was saved by
 * another version, is only a cache and is left alone until it is replaced.
 */
export async function keepState(api: StoreApi<object>, { restore, savedAs }: KeptModel) {
  const key = `addService_${savedAs}`;
  const kept = await read(key)
    .then((saved) => saved && restore(saved))
    .catch(() => undefined);
  if (kept) api.setState(kept, true);

  let writing = Promise.resolve();
  let isWaiting = false;
  api.subscribe((state, before) => {
    if (state === before || isWaiting) return;
    isWaiting = true;
    writing = writing.then(() => {
      isWaiting = false;
      return write(key, api.getState()).catch(() => undefined);
    });
  });
}

async function read(key: string): Promise<object | undefined> {
  const saved = await keptAnswers.recall<Saved>(key);
  if (!saved || JSON.parse(saved._persist).version !== version) return undefined;
  return recordIn(saved.dataCache);
}

function write(key: string, state: object) {
  const saved: Saved = {
    dataCache: JSON.stringify(state),
    _persist: JSON.stringify({ version, rehydrated: true }),
  };
  return keptAnswers.keep(key, saved);
}
