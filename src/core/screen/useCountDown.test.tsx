import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { containerResumed, observeContainer } from '../bridge/containerState';
import { isLeft, timeParts, toSeconds, useCountDown } from './useCountDown';

test('the time left runs down to 0, starts again for another moment, and is 0 without one', () => {
  const onOver = jest.fn();
  const { result, rerender } = renderHook((until?: number) => useCountDown(until, toSeconds, onOver), {
    initialProps: (Date.now() + 2500) as number | undefined,
  });

  const seen = [result.current];
  for (let tick = 0; tick < 4; tick++) {
    act(() => jest.advanceTimersByTime(1000));
    seen.push(result.current);
  }
  expect(seen).toEqual([3000, 2000, 1000, 0, 0]);
  expect(onOver).toHaveBeenCalledTimes(1);

  rerender(Date.now() + 5000);
  expect(result.current).toBe(5000);
  rerender(undefined);
  expect(result.current).toBe(0);
});

test('nothing is drawn again that stays the same, or that another page covers', () => {
  observeContainer();
  const drawn = { clock: 0, row: 0, late: 0 };
  const until = Date.now() + 60_000;
  const { result } = renderHook(() => {
    drawn.clock++;
    return useCountDown(until, toSeconds);
  });
  renderHook(() => {
    drawn.row++;
    useCountDown(until, isLeft);
  });
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  for (let tick = 0; tick < 3; tick++) pass(1);
  expect(drawn).toEqual({ clock: 4, row: 1, late: 0 });

  act(() => DeviceEventEmitter.emit('WYContainerState', { state: 'paused' }));
  renderHook(() => {
    drawn.late++;
    useCountDown(until, toSeconds);
  });
  for (let tick = 0; tick < 7; tick++) pass(1);
  expect(drawn).toEqual({ clock: 4, row: 1, late: 1 });

  act(() => DeviceEventEmitter.emit('WYContainerState', { state: containerResumed }));
  expect(result.current).toBe(50_000);
});

test('a day, an hour, a minute and a second are told apart', () => {
  expect(timeParts(90_061_001)).toEqual({ days: 1, hours: 1, minutes: 1, seconds: 1 });
});
