import type { Watch } from './uncaught';

export function watchUncaught({ error, rejection }: Watch) {
  window.addEventListener('error', (event) => error(event.error));
  window.addEventListener('unhandledrejection', ({ reason }) => rejection(reason));
}
