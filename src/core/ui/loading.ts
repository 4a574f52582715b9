import { createStore } from 'zustand/vanilla';

/** The work for which the loading overlay lies over the screens at this moment. */
export const waits = createStore<readonly Promise<unknown>[]>(() => []);

export const loading = {
  /** Covers every screen until the work is over, however it ends; its header stays free for the way back. */
  async during<T>(work: Promise<T>): Promise<T> {
    waits.setState((others) => [...others, work], true);
    try {
      return await work;
    } finally {
      waits.setState((all) => all.filter((other) => other !== work), true);
    }
  },
};
