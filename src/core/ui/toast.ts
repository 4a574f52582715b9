import { createStore } from 'zustand/vanilla';

export interface Toast {
  key: number;
  kind: 'info' | 'loading';
  text: string;
  /** 0 keeps the toast until it is removed. */
  seconds: number;
}

export const toasts = createStore<readonly Toast[]>(() => []);

let lastKey = 0;

/** Short messages above every screen; any code may show one, also before there is a screen. */
export const toast = {
  info: (text: string, seconds = 3) => show({ kind: 'info', text, seconds }),
  loading: (text = '') => show({ kind: 'loading', text, seconds: 0 }),
  remove: (key: number) => toasts.setState((shown) => shown.filter((entry) => entry.key !== key), true),
  removeAll: () => toasts.setState([], true),
};

function show(entry: Omit<Toast, 'key'>) {
  const key = ++lastKey;
  toasts.setState((shown) => [...shown, { ...entry, key }], true);
  return key;
}
