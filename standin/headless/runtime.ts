import vm from 'node:vm';
import { createSurface, type NativeView } from './surface';

// biome-ignore lint/suspicious/noExplicitAny: what crosses between a runtime and the phone around it
type Any = any;
type Task = (...values: Any[]) => Any;
/** Runs a task in its turn, unless the runtime has ended by then. */
export type Later = (task: Task, ms?: number, ...values: unknown[]) => number;

interface Phone {
  nativeModules: (later: Later) => Record<string, unknown>;
  onDraw: (views: NativeView[]) => void;
  /** Hears of everything that goes wrong. */
  report: (reason: unknown) => void;
}

type FetchAnswer = (url: string, init: RequestInit) => Promise<Response>;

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
export function createRuntime({ nativeModules, onDraw, report }: Phone) {
  const global: Any = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  const callable = new Map<string, () => Record<string, Task>>();
  const timers = new Set<NodeJS.Timeout>();
  let ended = false;

  function attempt(task: Task, ...values: unknown[]) {
    if (ended) return;
    try {
      return task(...values);
    } catch (reason) {
      report(reason);
    }
  }

  function keep(timer: NodeJS.Timeout) {
    timers.add(timer);
    return Number(timer);
  }

  const later: Later = (task, ms, ...values) => keep(setTimeout(attempt, ms, task, ...values));
  const surface = createSurface(later, onDraw);

  Object.assign(global, {
    HermesInternal: { hasPromise: () => true },
    TextEncoder,
    atob,
    btoa,
    setTimeout: later,
    clearTimeout,
    setInterval: (task: Task, ms: number) => keep(setInterval(attempt, ms, task)),
    clearInterval,
    requestAnimationFrame: (draw: Task) => later(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeRuntimeScheduler: schedulerOf(attempt),
    nativeFabricUIManager: surface.fabricUIManager,
    nativeModuleProxy: {
      NativeMicrotasksCxx: { queueMicrotask: (task: Task) => queueMicrotask(() => attempt(task)) },
      ...nativeModules(later),
    },
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => undefined,
    RN$registerCallableModule: (name: string, make: () => Record<string, Task>) => callable.set(name, make),
    RN$handleException(reason: unknown) {
      report(reason);
      return true;
    },
  });
  reports.set(global.Promise, (reason) => {
    if (!ended) report(reason);
  });

  return {
    views: surface.views,
    load: (bundle: Pick<vm.Script, 'runInContext'>) => attempt(() => bundle.runInContext(global)),
    /** Puts an answer in place of React Native's own way to the network; to be done once that is there. */
    answerFetch: (answer: FetchAnswer) => attempt(() => replaceFetch.runInContext(global)(answer)),
    /** Calls what the app offers to the phone, such as its registry of entries. */
    call: (module: string, method: string, ...values: unknown[]) =>
      attempt(() => callable.get(module)!()[method](...values)),
    end() {
      ended = true;
      timers.forEach(clearTimeout);
    },
  };
}

/**
 * Replies and failures are made inside, where the code knows their classes. React Native makes those only when its own
 * `fetch` is first looked at.
 */
const replaceFetch = new vm.Script(`(answer) => {
  const { fetch, Response } = globalThis;
  globalThis.fetch = (url, init = {}) => answer(url, init).then(
    async (reply) => new Response(await reply.text(), {
      status: reply.status,
      headers: Object.fromEntries(reply.headers),
    }),
    ({ name, message }) => { throw Object.assign(new Error(message), { name }); },
  );
}`);

/** React's work takes its turn among timers and events, in the order in which it was asked for. */
function schedulerOf(attempt: (task: Task, ...values: unknown[]) => unknown) {
  interface Work {
    task?: Task;
  }
  function run(work: Work) {
    const rest = work.task && attempt(work.task, false);
    work.task = typeof rest === 'function' ? (rest as Task) : undefined;
    if (work.task) setImmediate(run, work);
  }
  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_now: () => performance.now(),
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => undefined,
    unstable_cancelCallback(work: Work) {
      work.task = undefined;
    },
    unstable_scheduleCallback(_priority: number, task: Task): Work {
      const work = { task };
      setImmediate(run, work);
      return work;
    },
  };
}
