import { requireField } from '../../../../core/cloud/requireField';
import { jsonIn } from '../../../../core/shell/json';
import { deviceCalls } from '../../deviceCalls';
import { meaningOf } from '../../template';

/** When the robot keeps quiet, in seconds of the day. Hours that end no later than they begin end on the next one. */
export interface QuietHours {
  startTime: number;
  endTime: number;
  unlock: boolean;
}

/** One of the robot's times: the quiet hours are the one at which it does not clean. */
interface Entry extends Partial<QuietHours> {
  active?: boolean;
}

/** As the robot keeps it. What else it holds goes back to the robot unchanged. */
interface Timetable {
  value?: Entry[] | null;
}

/** The robot takes its timetable under this ref, whatever the product. */
const timetableInput = '2401';

const usual: QuietHours = { startTime: 23 * 3600, endTime: 7 * 3600, unlock: false };
const everyDay = [1, 2, 3, 4, 5, 6, 7];

async function readTimetable() {
  const { timer } = await deviceCalls.call('clean_list', {}, { keepsNulls: true });
  // The robot takes it as a text, and may tell it as one, too.
  return (typeof timer === 'string' ? jsonIn(timer) : timer) as Timetable | undefined;
}

const quietIn = (entries?: Entry[] | null) => entries?.filter(({ active }) => !meaningOf(active)).at(-1);

export async function readQuietHours(): Promise<QuietHours> {
  const { startTime, endTime, unlock } = { ...usual, ...quietIn((await readTimetable())?.value) };
  return { startTime: Number(startTime), endTime: Number(endTime), unlock: Boolean(meaningOf(unlock)) };
}

/** The robot takes its timetable as a whole, and others may have changed the rest of it since it was read. */
export async function setQuietHours(changes: Partial<QuietHours>) {
  const timetable = requireField(await readTimetable(), 'value');
  const former = quietIn(timetable.value);
  const hours = { ...usual, ...former, ...changes };
  const value = former
    ? timetable.value.map((entry) => (entry === former ? hours : entry))
    : [...timetable.value, { ...hours, active: false, period: everyDay }];
  await deviceCalls.call('timer_clean', { [timetableInput]: JSON.stringify({ ...timetable, value }) });
}
