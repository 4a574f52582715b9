import { useEffect, useRef, useState } from 'react';
import { host } from '../bridge/operations';
import { nextDeparture } from '../cloud/exchange';
import { inWords } from '../reports/errorReports';
import { openingRoute, paramsOf } from './navigation';
import { record } from './record';
import { withTimeLimit } from './withTimeLimit';

/** What the host gives to an entry that it starts. */
export interface LaunchParams {
  /** JSON text of the launch values; `ext` is its other name. */
  extendParam?: string;
  ext?: string;
  enter_from?: string;
  /** A route to open in place of the entry's own; not every module lets the host choose. */
  initialRouteName?: string;
  moduleName?: string;
  /** The time in ms that the host spent loading the module, as decimal text. */
  downLoadTimeMillis?: string;
  /** The host's name for this render pass. */
  passName?: string;
}

export interface StartStep {
  /** May return a function that undoes the step when the module closes. */
  run: (launch: LaunchParams) => unknown;
  /** The next step does not wait for this one. */
  beside?: boolean;
  /** The first screen `waits` until this step is over, or `needs` what it brings. */
  firstScreen?: 'waits' | 'needs';
}

/** For how long, in ms, a host that is slow to say who asks holds up the first screen. */
const patience = 100;

type StartState = 'starting' | 'ready' | 'failed';

/** Runs the module's start when its container opens, and again when the user asks for it after a failure. */
export function useStart(launch: LaunchParams): {
  state: StartState;
  reason?: unknown;
  tryAgain: () => void;
} {
  const launched = useRef(launch).current;
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<{ attempt: number; state: StartState; reason?: unknown }>();

  useEffect(() => {
    const { ready, undo } = runSteps(record().start, launched);
    ready.then(askAhead).then(
      () => setOutcome({ attempt, state: 'ready' }),
      (reason) => {
        // biome-ignore lint/suspicious/noConsole: a host that is being built has nothing else to go by
        console.error('The module could not start:', inWords(reason));
        host.dismissLoading().catch(() => undefined);
        setOutcome({ attempt, state: 'failed', reason });
      },
    );
    return undo;
  }, [attempt, launched]);

  const state = outcome?.attempt === attempt ? outcome.state : 'starting';
  useEffect(() => {
    if (state !== 'ready') return;
    // The first screen takes a few turns to be drawn, which come before any timer.
    const timer = setTimeout(() => {
      for (const work of record().meanwhile ?? []) {
        Promise.resolve()
          .then(work)
          .catch(() => undefined);
      }
    });
    return () => clearTimeout(timer);
  }, [state]);

  return { state, reason: outcome?.reason, tryAgain: () => setAttempt(attempt + 1) };
}

/** What the first screen asks leaves before that is drawn, which takes long. If it fails, the screen itself finds out. */
async function askAhead() {
  const route = openingRoute() ?? '';
  const { ahead } = record().routes[route] ?? {};
  // The step that follows begins first.
  await undefined;
  try {
    if (ahead) await withTimeLimit(patience, Promise.race([nextDeparture(), ahead(paramsOf(route))]));
  } catch {
    return;
  }
}

/** A step that fails doesn't stop the others. The start fails only if the first screen `needs` that step. */
export function runSteps(steps: readonly StartStep[], launch: LaunchParams) {
  const undos: (() => void)[] = [];
  let undone = false;

  async function take({ run }: StartStep) {
    const undo = await run(launch);
    if (typeof undo !== 'function') return;
    if (undone) undo();
    else undos.push(undo as () => void);
  }

  /** Ends when the next step may begin. */
  let turn: Promise<unknown> = Promise.resolve();
  const awaited = steps.map((step) => {
    const taken = turn.then(() => take(step));
    const over = taken.catch(() => undefined);
    if (!step.beside) turn = over;
    if (step.firstScreen === 'needs') return taken;
    return step.firstScreen && over;
  });

  return {
    ready: Promise.all(awaited),
    undo() {
      undone = true;
      for (const undo of undos.splice(0)) undo();
    },
  };
}
