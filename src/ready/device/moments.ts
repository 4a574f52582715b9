import { type Schedule, timeText } from '../../core/language/schedules';

/** The moment of a device's message, written 20240305T070809: by the phone's clock, or in UTC. */
export const momentFrom = (text: string, { utc = false } = {}) =>
  new Date(text.replace(/^(....)(..)(..)T(..)(..)(..)$/, '$1-$2-$3T$4:$5:$6') + (utc ? 'Z' : ''));

/** When a schedule comes that does not repeat, and that the device keeps in UTC. */
export function momentOf(schedule: Schedule) {
  const [second, minute, hour, day, month, , year] = schedule.split(' ').map(Number);
  return new Date(Date.UTC(year, month - 1, day, hour, minute, second));
}

/** One that repeats is never over. */
export const isOver = (schedule: Schedule) => momentOf(schedule).getTime() < Date.now();

/** The time of day of a schedule in UTC, as the phone's clock will show it. */
export function localTimeText(schedule: Schedule) {
  const [, minute, hour] = schedule.split(' ').map(Number);
  return new Date(new Date().setUTCHours(hour, minute)).toTimeString().slice(0, 5);
}

/** From when until when, for a schedule with a second time of day at its end. */
export function periodText(schedule: Schedule) {
  const [, , , , , lastMinute, lastHour] = schedule.split(' ');
  return `${timeText(schedule)} - ${timeText(`0 ${lastMinute} ${lastHour}`)}`;
}
