import type { PlainText } from '../../../service/texts';

interface Level {
  sensitivity: number;
  name: PlainText;
  effect: PlainText;
  elementId: string;
}

const low: Level = {
  sensitivity: 80,
  name: 'inspcetion.level.low',
  effect: 'inspcetion.level.low.tip',
  elementId: 'QuvoInspectDetection_checkLow_458a47',
};
const medium: Level = {
  sensitivity: 60,
  name: 'inspcetion.level.middle',
  effect: 'inspcetion.level.middle.tip',
  elementId: 'QuvoInspectDetection_checkMiddle_458a47',
};
const high: Level = {
  sensitivity: 40,
  name: 'inspcetion.level.high',
  effect: 'inspcetion.level.high.tip',
  elementId: 'QuvoInspectDetection_checkHigh_458a47',
};

export const levels = [low, medium, high];

/** The cloud may hold values between the levels. */
export const levelOf = (sensitivity?: number | string) =>
  levels.find((level) => level.sensitivity === Number(sensitivity)) ?? medium;
