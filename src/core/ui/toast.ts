import { createStore } from 'zustand/vanilla';

type ToastKind = 'info' | 'success' | 'fail' | 'offline' | 'loading';

export interface Toast {
  key: number;
  kind: ToastKind;
  text: string;
  /** 0 keeps the toast until it is removed. */
  seconds: number;
}

export const toasts = createStore<readonly Toast[]>(() => []);

let lastKey = 0;

/** Short messages above every screen; any code may show one, also before there is a screen. */
export const toast = {
  info: (text: string, seconds = 1.5) => show({ kind: 'info', text, seconds }),
  success: (text: string, seconds = 3) => show({ kind: 'success', text, seconds }),
  fail: (text: string, seconds = 3) => show({ kind: 'fail', text, seconds }),
  offline: (text: string, seconds = 3) => show({ kind: 'offline', text, seconds }),
  /** Nothing else can be pressed while it is shown. */
  loading: (text = '') => show({ kind: 'loading', text, seconds: 0 }),
  remove: (key: number) => toasts.setState((shown) => shown.filter((entry) => entry.key !== key), true),
  removeAll: () => toasts.setState([], true),
};

/** What is said again takes the place of the first time: a lost network fails many calls at once. */
function show(entry: Omit<Toast, 'key'>) {
  const key = ++lastKey;
  const isSaidAgain = ({ kind, text, seconds }: Toast) =>
    seconds > 0 && kind === entry.kind && text === entry.text;
  toasts.setState((shown) => [...shown.filter((other) => !isSaidAgain(other)), { ...entry, key }], true);
  return key;
}
