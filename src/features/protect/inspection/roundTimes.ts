import type { RoundTime } from './records';
import { roundWords } from './rounds';

/** What a daily inspection is called, by the number that the cloud gives it. */
export const nameOfRound = ({ index }: RoundTime) => (roundWords[index - 1] ?? roundWords[2]).name;

const twoDigits = (value: number | string) => String(value).padStart(2, '0');

/** The half hours of a round's third of the day. */
export function timesOf({ index }: RoundTime) {
  const first = { 1: 0, 2: 8 }[index] ?? 16;
  return Array.from({ length: 16 }, (_, half) => {
    const hour = twoDigits(first + Math.floor(half / 2));
    const minute = half % 2 ? '30' : '00';
    return { value: hour + minute, label: `${hour}  :  ${minute}` };
  });
}

/** The cloud may leave the nought out of an early hour. */
export const chosenTimeOf = ({ inspectTime, inspectMinute }: RoundTime) =>
  twoDigits(inspectTime) + twoDigits(inspectMinute);

/** What a round becomes that runs at another time. */
export function movedTo(time: string): Partial<RoundTime> {
  const [inspectTime, inspectMinute] = [time.slice(0, 2), time.slice(2)];
  const timeTimp = Number(inspectTime) * 3600 + Number(inspectMinute) * 60;
  return { inspectTime, inspectMinute, timeTimp };
}
