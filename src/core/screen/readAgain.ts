import { createStore } from 'zustand/vanilla';

/** Counts what has made the answers old that are on the screen in front. */
export const changes = createStore(() => 0);

/** Whatever the screen in front shows of the cloud is asked for again. */
export const readAgain = () => changes.setState((count) => count + 1, true);
