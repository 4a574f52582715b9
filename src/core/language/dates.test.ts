/*
 * Checks the texts made from moments, times of day and schedules, each against one fixed example.
 */
import { daysIn, minuteText, secondsOfDay, timeOfDay, utcText } from './dates';
import { repeatText, timeText } from './schedules';

// 30,600 seconds are 08:30. The hour is moved to the nearest one of its part of the day, 7 for
// "am" and 16 for "night", and the minutes stay.
test.each([
  ['a signing date', utcText(new Date(Date.UTC(2024, 2, 5, 7, 8, 9, 120))), '2024-03-05T07:08:09Z'],
  ['a moment to the minute', minuteText('2024-01-31T23:59:59'), '2024/01/31 23:59'],
  ['a time that its part of the day holds', timeOfDay(30_600, 'pm'), '08:30'],
  ['a time after its part of the day', timeOfDay(30_600, 'am'), '07:30'],
  ['a time before its part of the day', timeOfDay(30_600, 'night'), '16:30'],
  ['a time that nobody knows', timeOfDay(undefined), '--:--'],
  ['a day that has begun', daysIn(86_401), 2],
  ['the time of a schedule', timeText('0 5 7 ? * 1'), '07:05'],
  ['the seconds of a day', secondsOfDay('2024-01-31 07:30:00'), 27_000],
])('%s', (_, text, expected) => {
  expect(text).toBe(expected);
});

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const words = { once: 'Once', everyDay: 'Every day', weekdays };

// The same days are numbered 1,3 where Sunday is 0 and 2,4 where it is 1. A space after the comma
// must do no harm.
test.each([
  ['0 30 18 24 12 ? 2026', 0, 'Once'],
  ['0 5 7 ? * 1,3', 0, 'Mon Wed'],
  ['0 5 7 ? * 2, 4', 1, 'Mon Wed'],
  ['0 5 7 ? * 0,1,2,3,4,5,6', 0, 'Every day'],
] as const)('%s on a device whose Sunday is %d: %s', (schedule, sunday, expected) => {
  expect(repeatText(schedule, { ...words, sunday })).toBe(expected);
});
