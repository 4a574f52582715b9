import type { StoreApi } from 'zustand/vanilla';
import { storage } from './storage';

type State = Record<string, object>;

/** Each model is a text of its own, beside the version that wrote it. */
interface Saved {
  dataCache: string;
  _persist: string;
}

const version = 2;

/**
 * Brings the model `dataCache` back from the phone, and from then on keeps every change of it. What cannot be read, or
 * was saved by another version, is only a cache and is left alone until it is replaced.
 */
export async function keepState(api: StoreApi<State>, savedAs: string) {
  const key = `addService_${savedAs}`;
  const saved = await read(key).catch(() => undefined);
  if (saved) api.setState(({ dataCache }) => ({ dataCache: { ...dataCache, ...saved } }));

  let writing = Promise.resolve();
  let isWaiting = false;
  api.subscribe(({ dataCache }, before) => {
    if (dataCache === before.dataCache || isWaiting) return;
    isWaiting = true;
    writing = writing.then(() => {
      isWaiting = false;
      return write(key, api.getState().dataCache).catch(() => undefined);
    });
  });
}

async function read(key: string): Promise<object | undefined> {
  const saved = await storage.get<Saved>(key);
  if (!saved || JSON.parse(saved._persist).version !== version) return undefined;
  return JSON.parse(saved.dataCache);
}

function write(key: string, dataCache: object) {
  const saved: Saved = {
    dataCache: JSON.stringify(dataCache),
    _persist: JSON.stringify({ version, rehydrated: true }),
  };
  return storage.save(key, saved);
}
