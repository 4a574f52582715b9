/*
 * Checks how a device's timestamps and schedules become moments and clock texts.
 */
import { utcText } from '../../core/language/dates';
import { isOver, localTimeText, momentFrom, momentOf, periodText } from './moments';

// Fields run second, minute, hour, day, month, weekday, year. A repeating schedule has no number
// for its day, so its moment is NaN, which is never less than now: it is not over.
test.each([
  ['a moment in UTC', utcText(momentFrom('20240305T070809', { utc: true })), '2024-03-05T07:08:09Z'],
  ['a moment by the clock on the wall', momentFrom('20240305T070809').getHours(), 7],
  ['the moment of a schedule', utcText(momentOf('9 8 7 5 3 ? 2024')), '2024-03-05T07:08:09Z'],
  ['a schedule that has come', isOver('9 8 7 5 3 ? 2024'), true],
  ['a schedule that will come', isOver('9 8 7 5 3 ? 2999'), false],
  ['a schedule that comes again and again', isOver('0 5 7 ? * 1,3'), false],
  ['a schedule from one time to another', periodText('0 5 7 ? * 30 18'), '07:05 - 18:30'],
])('%s', (_, text, expected) => {
  expect(text).toBe(expected);
});

test('a schedule in UTC reads as the clock on the wall', () => {
  // 07:05 UTC reads as 08:05 only in a zone one hour ahead, so the date is pinned to January,
  // where summer time cannot shift it.
  jest.useFakeTimers({ now: Date.UTC(2024, 0, 5) });

  expect(localTimeText('0 5 7 ? * 1')).toBe('08:05');
});
