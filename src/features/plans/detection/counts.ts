import { dayBefore } from '../../../core/language/dates';

/** How often something was found, by the number of its events. */
export type Counts = Readonly<Record<string, number | undefined>>;

/** How often the cloud says that something was found, whose number comes under either name. */
export interface TypeCount {
  type?: string | number;
  typeNumber?: string | number;
  typeCount?: string | number;
}

export const countsOf = (counts: readonly TypeCount[] = []): Counts =>
  Object.fromEntries(
    counts.map(({ type, typeNumber = type, typeCount = 0 }) => [typeNumber, Number(typeCount)]),
  );

/** What was found on a day: "2024-03-05". */
export interface CountedDay {
  date: string;
  counts: Counts;
}

/** The days of a week, the newest first; also where nothing was found on any. */
export function weekOf(told: readonly CountedDay[]): CountedDay[] {
  const days = told.filter(({ date }) => date);
  if (days.length > 0) return days.sort((one, other) => other.date.localeCompare(one.date));
  return Array.from({ length: 7 }, (_, ago) => ({ date: dayBefore(ago), counts: {} }));
}
