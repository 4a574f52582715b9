/** The keys of their names, from Sunday on. */
export const weekdays = [
  'timing_sun',
  'timing_mon',
  'timing_tue',
  'timing_wed',
  'timing_thu',
  'timing_fri',
  'timing_sat',
];
