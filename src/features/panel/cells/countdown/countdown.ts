import { deviceCalls, findRef } from '../../deviceCalls';

export interface Countdown {
  /** When it is over, in ms. */
  endsAt: number;
  /** How long it was set to, in seconds. */
  length: number;
  /** What the device does then. */
  turnsOn: boolean;
}

/** Refs that are the same in every product. */
type Told = Record<'11900' | '2201' | '2202' | '2203', unknown>;

/** Some devices number the result, others name it. */
export const hasDone = (answer: Record<string, unknown>, ref = 'result') =>
  Number(answer.result ?? answer[ref]) === 1;

/** The list of timers and the list of countdowns are one service, which is asked by the name of the other. */
export const listOf = async (service: 'count_down' | 'timer_config') =>
  deviceCalls.call('timer_list', { query_list: [await findRef('services', service)] });

/** What the device is to do then goes in under the ref of its switch. One without a switch could do nothing. */
export const switchTo = async (on: boolean) => ({ [await findRef('properties', 'switch')]: on ? 1 : 0 });

export async function readCountdown(): Promise<Countdown | undefined> {
  const { countdown_list: list } = await listOf('count_down');
  const [told] = (list ?? []) as Told[];
  if (!told || Number(told[2201] ?? 0) === 0) return undefined;
  return {
    endsAt: Date.now() + Number(told[2203]) * 1000,
    length: Number(told[2202]),
    turnsOn: Number(told[11900]) === 1,
  };
}

/** The device tells what is left, and its answer takes its time, so that one countdown never ends at quite the same moment. */
export const isSame = (one: Countdown | undefined, other: Countdown) =>
  one?.length === other.length &&
  one.turnsOn === other.turnsOn &&
  Math.abs(one.endsAt - other.endsAt) < 20_000;

/** Without a time the countdown that runs is ended. */
export async function setCountdown(seconds: number, on: boolean) {
  const answer = await deviceCalls.call('count_down', {
    time: seconds,
    enable: seconds > 0 ? 1 : 0,
    ...(await switchTo(on)),
  });
  if (!hasDone(answer)) throw refused;
}

/** The device's own no, inside an answer of success. */
export const refused = { code: 10_001 };
