import type { drawings } from '../drawings';

/** What holds at which moments of a round, from 0 to 1. In between it changes evenly, before and after it stays. */
type Course = Readonly<Record<number, number>>;

/** A drawing on a picture of 325 by 190 points, and how it moves there. */
export interface Part {
  drawing: keyof typeof drawings;
  x: number;
  y: number;
  width: number;
  height: number;
  right?: Course;
  down?: Course;
  opacity?: Course;
}

const robot = { drawing: 'robot', y: 68, width: 112, height: 112 } as const;

const dust = (x: number, y: number): Part => {
  const swept = (x + 30) / 520;
  return {
    drawing: 'dust',
    x,
    y,
    width: 14,
    height: 8,
    opacity: { [swept]: 1, [swept + 0.04]: 0, 0.95: 0, 1: 1 },
  };
};

const signal = (start: number): Part => ({
  drawing: 'dot',
  x: 112,
  y: 104,
  width: 9,
  height: 9,
  right: { [start]: 0, [start + 0.4]: 66 },
  opacity: { [start]: 0, [start + 0.08]: 1, [start + 0.32]: 1, [start + 0.4]: 0 },
});

const sparkle = (x: number, y: number, size: number, moment: number): Part => ({
  drawing: 'sparkle',
  x,
  y,
  width: size,
  height: size,
  opacity: { [moment]: 0, [moment + 0.08]: 1, [moment + 0.2]: 0 },
});

/** What a robot's guide shows, page by page: it charges, listens to the phone, sweeps, and is emptied. */
export const guidePictures: readonly (readonly Part[])[] = [
  [
    { drawing: 'dock', x: 214, y: 48, width: 86, height: 118 },
    {
      drawing: 'glow',
      x: 222,
      y: 56,
      width: 64,
      height: 64,
      opacity: { 0.4: 0, 0.5: 1, 0.62: 0.3, 0.74: 1, 0.84: 0 },
    },
    { ...robot, x: 12, right: { 0: 0, 0.4: 136, 0.84: 136, 1: 0 } },
  ],
  [
    { drawing: 'phone', x: 46, y: 54, width: 62, height: 114 },
    { ...robot, x: 186 },
    signal(0.05),
    signal(0.25),
    signal(0.45),
  ],
  [
    dust(52, 150),
    dust(104, 138),
    dust(150, 154),
    dust(206, 140),
    dust(262, 150),
    { ...robot, x: -112, right: { 0: 0, 0.85: 440 } },
  ],
  [
    {
      drawing: 'dustBox',
      x: 131,
      y: 108,
      width: 64,
      height: 43,
      down: { 0: 0, 0.25: -78, 0.5: -78, 0.72: 0 },
    },
    { ...robot, x: 107 },
    sparkle(92, 74, 24, 0.74),
    sparkle(216, 62, 30, 0.78),
    sparkle(196, 36, 18, 0.7),
  ],
];
