import type { WheelColumn } from '../../core/ui/Wheels';

const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    value: first + index,
    label: String(first + index),
  }));

/** Year, month and day; a month has the days that it has in that year. */
export const dateColumns =
  (labels: readonly [year: string, month: string, day: string], firstYear: number, lastYear: number) =>
  ([year, month]: readonly number[]): WheelColumn<number>[] =>
    [
      numbers(firstYear, lastYear),
      numbers(1, 12),
      // Day 0 is the last one of the month before.
      numbers(1, new Date(year, month, 0).getDate()),
    ].map((choices, index) => ({ choices, label: labels[index] }));

/** A place that holds others, such as a province with its cities. */
export interface Region {
  value: string;
  label: string;
  children?: readonly Region[];
}

/** One column for each label, with what the place chosen in the one before it holds. */
export const regionColumns =
  (labels: readonly string[], regions: readonly Region[]) =>
  (values: readonly string[]): WheelColumn<string>[] => {
    let choices = regions;
    return labels.map((label, index) => {
      const column = { choices, label };
      choices = choices.find(({ value }) => value === values[index])?.children ?? [];
      return column;
    });
  };
