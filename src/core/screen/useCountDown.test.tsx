import { act, renderHook } from '@testing-library/react-native';
import { timeParts, useCountDown } from './useCountDown';

test('the time left runs down to 0, starts again for another moment, and is 0 without one', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook((until?: number) => useCountDown(until), {
    initialProps: (Date.now() + 2500) as number | undefined,
  });

  const seen = [result.current];
  for (let tick = 0; tick < 4; tick++) {
    act(() => jest.advanceTimersByTime(1000));
    seen.push(result.current);
  }
  expect(seen).toEqual([2500, 1500, 500, 0, 0]);

  rerender(Date.now() + 5000);
  expect(result.current).toBe(5000);
  rerender(undefined);
  expect(result.current).toBe(0);
});

test('a day, an hour, a minute and a second are told apart', () => {
  expect(timeParts(90_061_001)).toEqual({ days: 1, hours: 1, minutes: 1, seconds: 1 });
});
