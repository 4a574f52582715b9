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
  /** Nothing else can be pressed while it is shown. */
  masked?: boolean;
  /** Takes the place of all others. */
  alone?: boolean;
}

type ToastOptions = Pick<Toast, 'onClose' | 'masked' | 'alone'>;

export const toasts = createStore<readonly Toast[]>(() => []);

let lastKey = 0;
let common: ToastOptions & Partial<Pick<Toast, 'seconds'>> = {};

/** Short messages above every screen; any code may show one, also before there is a screen. */
export const toast = {
  info: message('info', 1.5),
  success: message('success', 3),
  fail: message('fail', 3),
  offline: message('offline', 3),
  loading: (text = t('common_please_wait')) => show({ kind: 'loading', text, seconds: 0, masked: true }),
  remove: (key: number) => toasts.setState((shown) => shown.filter((entry) => entry.key !== key), true),
  removeAll: () => toasts.setState([], true),
  /** What every later message has that says nothing else of itself. */
  config(options: typeof common) {
    common = { ...common, ...options };
  },
};

function message(kind: ToastKind, usual: number) {
  return (text: string, seconds = common.seconds ?? usual, options?: ToastOptions) =>
    show({ ...common, ...options, kind, text, seconds });
}

/** What is said again takes the place of the first time: a lost network fails many calls at once. */
function show(entry: Omit<Toast, 'key'>) {
  const key = ++lastKey;
  const makesWay = ({ kind, text, seconds }: Toast) =>
    entry.alone || (seconds > 0 && kind === entry.kind && text === entry.text);
  toasts.setState((shown) => [...shown.filter((other) => !makesWay(other)), { ...entry, key }], true);
  return key;
}
