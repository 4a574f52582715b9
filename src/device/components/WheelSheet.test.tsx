/*
 * Opens the sheet from a button, turns its wheels by press, scroll or accessibility action, and
 * checks what Confirm hands over. Both test choices and starting values are plain numbers, so
 * results read directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { takeAction } from '../../../standin/testing';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { WheelSheet } from './WheelSheet';

const choices = [10, 20, 30].map((value) => ({ value, label: String(value) }));

/**
 * Opens a sheet with one wheel for each value. The button isn't throttled, as a test may press it
 * again right after closing the sheet.
 */
async function open(values: number[]) {
  const onConfirm = jest.fn();
  const columns = values.map((_, at) => ({ choices, label: ['Seconds', 'Minutes'][at] }));
  await drawIn('panel', () => (
    <Touchable onPress={() => WheelSheet.show({ columns, values, onConfirm })} throttle={false}>
      <Text>Travel time</Text>
    </Touchable>
  ));
  fireEvent.press(screen.getByText('Travel time'));
  return onConfirm;
}

const seconds = () => screen.getByRole('adjustable', { name: 'Seconds' });

test('what was turned counts once it is confirmed, and the given list stays as it was', async () => {
  const values = [10];
  const onConfirm = await open(values);

  fireEvent.press(screen.getByText('30'));
  fireEvent.press(screen.getByText('Cancel'));
  expect(onConfirm).not.toHaveBeenCalled();

  // The cancelled turn to 30 must be forgotten: the second opening starts from 10 again, and one
  // increment makes it 20.
  fireEvent.press(screen.getByText('Travel time'));
  expect(seconds()).toHaveAccessibilityValue({ text: '10' });
  // What a screen reader does in place of turning.
  takeAction(seconds(), 'increment');
  // The wheel passes other choices on its way.
  fireEvent.scroll(screen.getByText('20'), { nativeEvent: { contentOffset: { y: 10 } } });
  fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirm).toHaveBeenCalledWith([20]);
  // The caller's array is used for each opening, so the sheet must not write into it.
  expect(values).toEqual([10]);
});

test('what stands in the middle of each wheel counts at once', async () => {
  const onConfirm = await open([10, 10]);
  const scroll = (wheel: number, y: number) =>
    fireEvent.scroll(screen.getAllByText('30')[wheel], { nativeEvent: { contentOffset: { y } } });

  // Both wheels turn in one batch, so the second change must keep the first. Offsets 40 and 90
  // aren't one and two times the same height, yet they must give 20 and 30.
  act(() => {
    scroll(0, 40);
    scroll(1, 90);
  });
  fireEvent.press(screen.getByText('Confirm'));

  expect(onConfirm).toHaveBeenCalledWith([20, 30]);
});

test('a value that is no longer offered can be kept', async () => {
  const onConfirm = await open([25]);

  // 25 is not among the choices 10, 20 and 30, and must be neither replaced nor dropped.
  expect(seconds()).toHaveAccessibilityValue({ text: '25' });
  fireEvent.press(screen.getByText('Confirm'));

  expect(onConfirm).toHaveBeenCalledWith([25]);
});
