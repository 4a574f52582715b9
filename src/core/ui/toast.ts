import { createStore } from 'zustand/vanilla';
import { t } from '../language/commonTexts';

type ToastKind = 'info' | 'success' | 'fail' | 'offline' | 'loading';

export interface Toast {
  key: number;
  kind: ToastKind;
  text: string;
  /** 0 keeps the toast until it is removed. */
  seconds: number;
  onClose?: () => void;
}

export const toasts = createStore<readonly Toast[]>(() => []);

let lastKey = 0;

/** Short messages above every screen; any code may show one, also before there is a screen. */
export const toast = {
  info: message('info', 1.5),
  success: message('success', 3),
  fail: message('fail', 3),
  offline: message('offline', 3),
  /** Nothing else can be pressed while it is shown. */
  loading: (text = t('common_please_wait')) => show({ kind: 'loading', text, seconds: 0 }),
  remove: (key: number) => toasts.setState((shown) => shown.filter((entry) => entry.key !== key), true),
  removeAll: () => toasts.setState([], true),
};

function message(kind: ToastKind, usual: number) {
  return (text: string, seconds = usual, onClose?: () => void) => show({ kind, text, seconds, onClose });
}

/** What is said again takes the place of the first time: a lost network fails many calls at once. */
function show(entry: Omit<Toast, 'key'>) {
  const key = ++lastKey;
  const isSaidAgain = ({ kind, text, seconds }: Toast) =>
    seconds > 0 && kind === entry.kind && text === entry.text;
  toasts.setState((shown) => [...shown.filter((other) => !isSaidAgain(other)), { ...entry, key }], true);
  return key;
}
