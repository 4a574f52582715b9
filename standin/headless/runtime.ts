import vm from 'node:vm';
import { furnish, type Phone } from './furnish';

export type Runtime = ReturnType<typeof createRuntime>;

/** By each runtime's own class of promises, which tells whose a rejected one is. */
const reports = new WeakMap<object, Phone['report']>();

process.on('unhandledRejection', (reason, promise) => {
  const report = reports.get(promise.constructor);
  if (!report) throw reason;
  report(reason);
});

/**
 * A JavaScript runtime as a phone gives one to a container: the engine's own globals and React Native's native side,
 * but neither Node nor a browser.
 */
export function createRuntime(phone: Phone) {
  const global = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  Object.assign(global, { HermesInternal: { hasPromise: () => true }, Date, TextEncoder, atob, btoa });
  const clock = {
    ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, queueMicrotask },
    now: () => performance.now(),
  };
  const runtime = furnish(global, clock, phone);
  reports.set(global.Promise, (reason) => {
    if (!runtime.hasEnded()) phone.report(reason);
  });
  return {
    ...runtime,
    load: (bundle: vm.Script) => runtime.attempt(() => bundle.runInContext(global)),
    /** What a file of the bundle exports, by its number there. */
    exportsOf: (id: number) => global.__r(id),
  };
}
