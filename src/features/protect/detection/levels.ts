/** How small a change a check may report. */
export const levels = [
  { sensitivity: 80, name: 'inspcetion.level.low', elementId: 'QuvoInspectDetection_checkLow_458a47' },
  { sensitivity: 60, name: 'inspcetion.level.middle', elementId: 'QuvoInspectDetection_checkMiddle_458a47' },
  { sensitivity: 40, name: 'inspcetion.level.high', elementId: 'QuvoInspectDetection_checkHigh_458a47' },
] as const;

/** The cloud may hold values between the levels. */
export const levelOf = (sensitivity?: number | string) =>
  levels.find((level) => level.sensitivity === Number(sensitivity)) ?? levels[1];
