import { type Command, createSurface, type LayOut, type NativeView } from './surface';

// biome-ignore lint/suspicious/noExplicitAny: what crosses between a runtime and the phone around it
export type Any = any;
export type Task = (...values: Any[]) => Any;
/** Runs a task in its turn, unless the runtime has ended by then. */
export type Later = (task: Task, ms?: number, ...values: unknown[]) => number;

export interface Phone {
  nativeModules: (later: Later) => Record<string, unknown>;
  onDraw: (views: NativeView[]) => void;
  /** Without it every view fills the screen. */
  layOut?: LayOut;
  onCommand?: Command;
  /** What Android takes off when it is asked where in the window something is. */
  windowTop?: number;
  /** Hears of everything that goes wrong. */
  report: (reason: unknown) => void;
}

type Measured = (...box: number[]) => void;
const nowhere = { x: 0, y: 0, left: 0, top: 0, width: 0, height: 0 };

type Timer = (task: Task, ms?: number, ...values: unknown[]) => Any;

/** Gives a runtime's tasks their turns. */
export interface Clock {
  setTimeout: Timer;
  clearTimeout: (timer: Any) => void;
  setInterval: Timer;
  clearInterval: (timer: Any) => void;
  setImmediate: (task: Task, ...values: unknown[]) => void;
  queueMicrotask: (task: () => void) => void;
  now: () => number;
}

type FetchReply = Pick<Response, 'status' | 'text'> & { headers: Iterable<[string, string]> };
type FetchAnswer = (url: string, init: RequestInit) => Promise<FetchReply>;

/** The views that the host app adds to those of React Native. */
const hostViews: Record<string, object> = { WYCloudImageView: { NativeProps: {} } };

/** Gives an engine what React Native expects of the phone around it. */
export function furnish(
  global: Any,
  clock: Clock,
  { nativeModules, onDraw, layOut, onCommand, windowTop = 0, report }: Phone,
) {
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

  const later: Later = (task, ms, ...values) => keep(clock.setTimeout(attempt, ms, task, ...values));
  const surface = createSurface(later, onDraw, layOut, onCommand);

  Object.assign(global, {
    setTimeout: later,
    clearTimeout: clock.clearTimeout,
    setInterval: (task: Task, ms: number) => keep(clock.setInterval(attempt, ms, task)),
    clearInterval: clock.clearInterval,
    requestAnimationFrame: (draw: Task) => later(() => draw(clock.now()), 16),
    cancelAnimationFrame: clock.clearTimeout,
    nativePerformanceNow: clock.now,
    nativeRuntimeScheduler: schedulerOf(attempt, clock),
    nativeFabricUIManager: surface.fabricUIManager,
    nativeModuleProxy: {
      NativeMicrotasksCxx: {
        queueMicrotask: (task: Task) => clock.queueMicrotask(() => attempt(task)),
      },
      NativeDOMCxx: {
        linkRootNode: () => ({}),
        setNativeProps: () => undefined,
        compareDocumentPosition: () => 0,
        measure(view: NativeView, tell: Measured) {
          const { left, top, width, height, x, y } = surface.boxOf(view) ?? nowhere;
          tell(left, top, width, height, x, y);
        },
        measureInWindow(view: NativeView, tell: Measured) {
          const { x, y, width, height } = surface.boxOf(view) ?? nowhere;
          tell(x, y - windowTop, width, height);
        },
      },
      ...nativeModules(later),
    },
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({ ...hostViews }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => undefined,
    __nativeComponentRegistry__hasComponent: (name: string) => name in hostViews,
    RN$registerCallableModule: (name: string, make: () => Record<string, Task>) => callable.set(name, make),
    RN$handleException(reason: unknown) {
      report(reason);
      return true;
    },
  });

  return {
    attempt,
    views: surface.views,
    boxes: surface.boxes,
    send: (...event: Parameters<typeof surface.send>) => attempt(surface.send, ...event),
    hasEnded: () => ended,
    /**
     * Puts an answer in place of React Native's own way to the network; to be done once that is there. Replies and
     * failures are of the runtime's own classes, which its code knows.
     */
    answerFetch(answer: FetchAnswer) {
      attempt(() => {
        // React Native makes the classes when its own `fetch` is first looked at.
        const { fetch: _, Response: Reply, Error: Failure } = global;
        const passOn = async (reply: FetchReply) =>
          new Reply(await reply.text(), { status: reply.status, headers: Object.fromEntries(reply.headers) });
        global.fetch = (url: string, init: RequestInit = {}) =>
          answer(url, init).then(passOn, ({ name, message }) => {
            throw Object.assign(new Failure(message), { name });
          });
      });
    },
    /** Calls what the app offers to the phone, such as its registry of entries. */
    call: (module: string, method: string, ...values: unknown[]) =>
      attempt(() => callable.get(module)!()[method](...values)),
    end() {
      ended = true;
      timers.forEach(clock.clearTimeout);
    },
  };
}

/** React's work takes its turn among timers and events, in the order in which it was asked for. */
function schedulerOf(attempt: (task: Task, ...values: unknown[]) => unknown, clock: Clock) {
  interface Work {
    task?: Task;
  }
  function run(work: Work) {
    const rest = work.task && attempt(work.task, false);
    work.task = typeof rest === 'function' ? (rest as Task) : undefined;
    if (work.task) clock.setImmediate(run, work);
  }
  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_now: clock.now,
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => undefined,
    unstable_cancelCallback(work: Work) {
      work.task = undefined;
    },
    unstable_scheduleCallback(_priority: number, task: Task): Work {
      const work = { task };
      clock.setImmediate(run, work);
      return work;
    },
  };
}
