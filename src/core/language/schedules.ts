/**
 * A schedule as devices keep it: seconds, minutes, hours, day of the month and month, separated by blanks. One that
 * repeats has "*" for the month and its weekdays behind it.
 */
export type Schedule = string;

/** The weekdays of a schedule that repeats, in the numbers that its device has for them. */
export function weekdaysOf(schedule: Schedule): number[] {
  const [, days] = schedule.split('*');
  return days === undefined ? [] : days.split(',').map(Number);
}

interface Words {
  once: string;
  everyDay: string;
  /** From Sunday on. */
  weekdays: string[];
  /** Some devices count the weekdays from 1, others from 0. */
  sunday: 0 | 1;
}

export function repeatText(schedule: Schedule, { once, everyDay, weekdays, sunday }: Words) {
  const days = weekdaysOf(schedule);
  if (days.length === 0) return once;
  return days.length === 7 ? everyDay : days.map((day) => weekdays[day - sunday]).join(' ');
}

/** The time of day of a schedule. */
export function timeText(schedule: Schedule) {
  const [, minute, hour] = schedule.split(' ');
  return [hour, minute].map((part) => String(part).padStart(2, '0')).join(':');
}

/** The schedule of a time of day on some weekdays, numbered from 0; without any, for the next time that it is so late. */
export function scheduleFor([hour, minute]: readonly [number, number], weekdays: number[]): Schedule {
  if (weekdays.length > 0) return `0 ${minute} ${hour} ? * ${weekdays.join()}`;
  const day = new Date();
  const now = day.getTime();
  day.setHours(hour, minute);
  if (day.getTime() <= now) day.setDate(day.getDate() + 1);
  return `0 ${minute} ${hour} ${day.getDate()} ${day.getMonth() + 1} ? ${day.getFullYear()}`;
}
