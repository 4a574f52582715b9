import type { Schedule } from '../../../../core/language/schedules';
import { deviceCalls } from '../../deviceCalls';
import { hasDone, listOf, refused, switchTo } from '../countdown/countdown';

export interface Timer {
  id: number | string;
  schedule: Schedule;
  turnsOn: boolean;
}

/** Refs that are the same in every product. */
type Told = Record<'2301' | '2302' | '11900', unknown>;

const commands = { add: 0, change: 1, remove: 2 };

/** What the device says to a change, by number. */
const refusals: Record<number, 'timing_timeConflict' | 'timing_overLimit' | undefined> = {
  2: 'timing_timeConflict',
  3: 'timing_overLimit',
};

export async function readTimers(): Promise<Timer[]> {
  const answer = await listOf('timer_config');
  if (!hasDone(answer, '2402')) throw refused;
  return ((answer.timer_list ?? answer[2404] ?? []) as Told[]).map((told) => ({
    id: told[2301] as Timer['id'],
    schedule: String(told[2302]),
    turnsOn: Number(told[11900]) === 1,
  }));
}

/** A new timer gets its id from the device. */
export async function writeTimer(
  command: keyof typeof commands,
  { schedule, turnsOn, id }: Omit<Timer, 'id'> & Partial<Timer>,
) {
  const answer = await deviceCalls.call('timer_config', {
    ...(id !== undefined && { id }),
    time: schedule,
    app_time: Math.floor(Date.now() / 1000),
    command: commands[command],
    ...(await switchTo(turnsOn)),
  });
  if (!hasDone(answer, '2306')) {
    throw { ...refused, words: refusals[Number(answer.result ?? answer[2306])] };
  }
}

/** Whether a timer is still as the user saw it: another phone may have changed or removed it. */
export const isSame = (one?: Omit<Timer, 'id'>, other?: Omit<Timer, 'id'>) =>
  one?.schedule === other?.schedule && one?.turnsOn === other?.turnsOn;

/** The words of the cell for a refusal, by key. */
export const wordsFor = (reason: unknown) => {
  const { words, code } = Object(reason) as { words?: string; code?: number | string };
  return words ?? (Number(code) === 14600 ? 'timing_timesLimit' : undefined);
};

/** The keys of their names, from Sunday on. */
export const weekdays = [
  'timing_sun',
  'timing_mon',
  'timing_tue',
  'timing_wed',
  'timing_thu',
  'timing_fri',
  'timing_sat',
];
