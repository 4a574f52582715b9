import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { Text } from '../../core/ui/Text';
import { showDialog } from './showDialog';

const answers = { onConfirm: jest.fn(), onCancel: jest.fn(), onGone: jest.fn() };

async function ask() {
  jest.clearAllMocks();
  const { pressBack } = await drawIn('protect', () => <Text>Page</Text>);
  act(() => showDialog({ title: 'Delete the report?', ...answers }));
  return pressBack;
}

const calls = () => Object.values(answers).map((answer) => answer.mock.calls.length);

test.each<[string, number[], (pressBack: () => boolean) => void]>([
  ['confirms', [1, 0, 1], () => fireEvent.press(screen.getByText('OK'))],
  ['cancels', [0, 1, 1], () => fireEvent.press(screen.getByText('Cancel'))],
  ['presses the back key', [0, 0, 1], (pressBack) => act(() => void pressBack())],
])('who %s closes the dialog', async (_, expected, answer) => {
  const pressBack = await ask();

  answer(pressBack);

  await waitFor(() => expect(screen.queryByText('Delete the report?')).toBeNull());
  expect(calls()).toEqual(expected);
});

test('a dialog that another one opened stays when the first has left', async () => {
  await drawIn('protect', () => <Text>Page</Text>);
  act(() => showDialog({ title: 'First', onConfirm: () => showDialog({ title: 'Second' }) }));

  fireEvent.press(screen.getByText('OK'));

  await waitFor(() => expect(screen.queryByText('First')).toBeNull());
  expect(screen.getByText('Second')).toBeVisible();
});
