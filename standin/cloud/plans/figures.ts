import { dayBefore } from '../../../src/core/language/dates';

const week = 7;

/** Sample figures of the last seven days, the newest first. Before its plan, nothing was counted for a camera. */
export const figuresOfWeek = <Figure extends string | number>(
  names: readonly Figure[],
  daysServed: number,
  figure: (day: number, index: number) => number,
) =>
  Array.from({ length: week }, (_, day) => ({
    date: dayBefore(day),
    figures: names.map((name, index) => ({
      name,
      count: day < Math.floor(daysServed) ? figure(day, index) : 0,
    })),
  }));

type Week<Figure> = { figures: { name: Figure; count: number }[] }[];

export const sumOf = <Figure>(days: Week<Figure>, wanted?: Figure) =>
  days
    .flatMap(({ figures }) => figures)
    .reduce((sum, { name, count }) => sum + (wanted === undefined || name === wanted ? count : 0), 0);
