import { createStore } from 'zustand/vanilla';

/** The reasons for which the loading overlay lies over the screens at this moment. */
export const waits = createStore<readonly number[]>(() => []);

let lastKey = 0;

/** Covers every screen below its header, so that the way back stays open. */
export const loading = {
  show() {
    const key = ++lastKey;
    waits.setState((keys) => [...keys, key], true);
    return key;
  },
  /** Without a key, everything that was shown ends. */
  remove(key?: number) {
    waits.setState((keys) => (key === undefined ? [] : keys.filter((entry) => entry !== key)), true);
  },
  /** Shows the overlay until the work is over, however it ends. */
  async during<T>(work: Promise<T>): Promise<T> {
    const key = loading.show();
    try {
      return await work;
    } finally {
      loading.remove(key);
    }
  },
};
