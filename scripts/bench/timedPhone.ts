import './engine';
import { createClock } from '../../standin/headless/clock';
import { furnish } from '../../standin/headless/furnish';
import { nativeModules } from '../../standin/headless/nativeModules';
import { holdsScreen, isBusy } from '../../standin/headless/surface';
import { newPhone } from '../../standin/phoneSettings';
import { addressOf, type CloudAnswer, type Start } from './answers';

declare const print: (text: string) => void;

/** What one start took in a container that had its base already. */
export interface Timing {
  /** In ms, beside the cloud's own. */
  took: number;
  /** How many were waited for one after another. */
  cloudAnswers: number;
}

declare const HermesInternal: { getInstrumentedStats: () => { js_totalAllocatedBytes: number } };

/**
 * Work takes its time here by the bytes that the engine allocates for it, and so as long on every machine, however busy
 * that is. An idle one does about so much in a ms.
 */
const bytesInAMs = 250_000;
const worked = () => HermesInternal.getInstrumentedStats().js_totalAllocatedBytes / bytesInAMs;

/** In ms of the phone's own clock. Nothing else that a start waits for comes near the cloud's. */
const cloudTakes = 1000;
const hostTakes = 1;
const patience = 60_000;

/** The phone around a module that is started in an engine of its own, up to the first screen that can be used. */
export function createPhone({ entry, launch, hostModules, answers }: Start) {
  const inTurn = globalThis.setTimeout;
  const clock = createClock(worked);
  const unanswered: string[] = [];
  let opened = 0;
  let hasEnded = false;

  /** What had not been asked by the time that the first screen was there is not needed for it. */
  function answerTo<Answer>(question: string): Answer | Promise<never> {
    const list = answers[addressOf(question)] ?? [];
    const answer = list.length > 1 ? list.shift() : list[0];
    if (answer !== undefined) return answer as Answer;
    unanswered.push(addressOf(question));
    return new Promise(() => undefined);
  }

  async function postNative(request: string) {
    await clock.wait(hostTakes);
    return answerTo<string>(request);
  }

  async function askCloud(url: string) {
    await clock.wait(cloudTakes);
    const { text, ...answer } = await answerTo<CloudAnswer>(url);
    return { ...answer, text: async () => text };
  }

  /** Without further turns the engine stops by itself. */
  function end(result: Timing | { fault: string }) {
    if (!hasEnded) print(`\n${JSON.stringify(result)}`);
    hasEnded = true;
  }

  const mute = new Proxy({}, { get: () => () => undefined });
  const runtime = furnish(globalThis, clock, {
    nativeModules: (later) => ({
      ...Object.fromEntries(hostModules.map((name) => [name, mute])),
      ZARevariZozovo: { postNative },
      ...nativeModules({ phone: newPhone, storage: new Map() }, later),
    }),
    onDraw(views) {
      if (!holdsScreen(views) || isBusy(views)) return;
      const cloudAnswers = Math.floor((clock.now() - opened) / cloudTakes);
      end({ took: clock.now() - opened - cloudAnswers * cloudTakes, cloudAnswers });
    },
    report: (reason) => end({ fault: String((reason as Error)?.stack ?? reason) }),
  });

  function goOn() {
    if (hasEnded) return;
    if (clock.now() < patience && clock.goOn()) inTurn(goOn);
    else end({ fault: `has no first screen, perhaps for want of ${unanswered.join(', ')}` });
  }

  return {
    /** To be told when the base has run. */
    baseIsThere() {
      runtime.answerFetch(askCloud);
      opened = clock.now();
    },
    /** To be told when the module has run, too. */
    open() {
      runtime.call('AppRegistry', 'runApplication', entry, {
        rootTag: 1,
        initialProps: launch,
        fabric: true,
      });
      inTurn(goOn);
    },
  };
}
