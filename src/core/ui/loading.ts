import { createStore } from 'zustand/vanilla';
import type { Veil } from './LoadingOverlay';

type Wait = Veil & { work?: Promise<unknown> };

/** What the loading overlay lies over the screens for at this moment, the newest first. */
export const waits = createStore<readonly Wait[]>(() => []);

const begin = (wait: Wait) => {
  waits.setState((others) => [wait, ...others], true);
  return wait;
};

export const loading = {
  /** Covers every screen until the work is over, however it ends; its header stays free for the way back. */
  async during<T>(work: Promise<T>): Promise<T> {
    const wait = begin({ work });
    try {
      return await work;
    } finally {
      loading.remove(wait);
    }
  },
  /** For what ends in another place than it begins: there, `remove` takes the veil away. */
  show: (veil: Veil = {}) => begin({ ...veil }),
  /** Takes one away, or all that `show` has brought. */
  remove: (one?: Wait) =>
    waits.setState((all) => all.filter((wait) => (one ? wait !== one : wait.work)), true),
};
