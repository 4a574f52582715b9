const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** A moment as the cloud writes it: 2024-03-05T07:08:09Z. */
export const utcText = (date: Date) => date.toISOString().replace(/\.\d+/, '');

/** A moment's day where the phone is: 2024-03-05. */
export const dayOf = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

/** A moment in seconds since 1970, as the user's clock shows it: 2024-03-05 07:08:09. Without one, nothing. */
export function momentText(seconds: number | string = 0) {
  if (!(Number(seconds) > 0)) return '';
  const date = new Date(Number(seconds) * 1000);
  return `${dayOf(date)} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')}`;
}

/** The day so many days before today. Some days last 23 hours, and others 25. */
export function dayBefore(days: number) {
  const today = new Date();
  return dayOf(new Date(today.getFullYear(), today.getMonth(), today.getDate() - days));
}

/** Today as reports are asked for: 2024-3-5. */
export function todayText() {
  const today = new Date();
  return [today.getFullYear(), today.getMonth() + 1, today.getDate()].join('-');
}

/** A moment of the cloud's, to the minute: "2024-03-05 07:08:09" gives "2024/03/05 07:08". */
export const minuteText = (moment: string) => moment.slice(0, 16).replaceAll('-', '/').replace('T', ' ');

/** How many seconds of its day have gone at a moment of the cloud's. */
export function secondsOfDay(moment: string) {
  const [hours, minutes] = [moment.slice(11, 13), moment.slice(14, 16)].map(Number);
  return hours * 3600 + minutes * 60;
}

const hoursOf: Record<string, [first: number, last: number] | undefined> = {
  am: [0, 7],
  pm: [8, 15],
  night: [16, 23],
};

/** A time of day in seconds as 07:30, if it is known, moved into its part of the day: "am", "pm" or "night". */
export function timeOfDay(seconds: number | undefined, part = '') {
  if (seconds === undefined) return '--:--';
  const [first, last] = hoursOf[part] ?? [0, Number.POSITIVE_INFINITY];
  const hour = Math.min(Math.max(Math.floor(seconds / 3600), first), last);
  return `${twoDigits(hour)}:${twoDigits((seconds % 3600) / 60)}`;
}

/** The days that a time in seconds takes; one that has begun counts. */
export const daysIn = (seconds: number) => Math.ceil(seconds / 86_400);
