import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { drawIn } from '../../../standin/drawIn';
import { Text } from '../../core/ui/Text';
import { ActionSheet } from './ActionSheet';

const options = [
  { label: 'Every day', value: 1 },
  { label: 'Once', value: 0 },
];

test('a choice is told, and may open a question that stays', async () => {
  const onConfirm = jest.fn();
  await drawIn('panel', () => <Text>Timer</Text>);
  const onChange = jest.fn(() => ActionSheet.confirm({ title: 'Overwrite?', onConfirm }));
  act(() => ActionSheet.show({ title: 'Repeat', options, value: 0, onChange }));

  expect(screen.getByRole('radio', { name: 'Once', checked: true })).toBeVisible();
  fireEvent.press(screen.getByText('Every day'));

  expect(onChange).toHaveBeenCalledWith(1);
  expect(screen.queryByText('Repeat')).toBeNull();
  fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Overwrite?')).toBeNull();
});

test.each(['Repeat', undefined])('a screen reader goes to a sheet that opens, called %s', async (title) => {
  await drawIn('panel', () => <Text>Timer</Text>);
  jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  act(() => ActionSheet.show({ title, options, value: 0, onChange: jest.fn() }));

  await waitFor(() =>
    expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenCalledWith(expect.anything(), 'focus'),
  );
});
