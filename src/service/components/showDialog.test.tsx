/*
 * Runs the real dialog on a drawn screen and checks which handlers each way of closing it calls.
 * The test cases share one set of mocks, which ask() clears before it draws the page and opens the
 * dialog.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { pressBack } from '../../../standin/testing';
import { Text } from '../../core/ui/Text';
import { showDialog } from './showDialog';

const answers = { onConfirm: jest.fn(), onCancel: jest.fn(), onGone: jest.fn() };

async function ask() {
  jest.clearAllMocks();
  await drawIn('protect', () => <Text>Page</Text>);
  act(() => showDialog({ title: 'Delete the report?', ...answers }));
}

/**
 * Counts stand in the order of the keys in answers, so [0, 1, 1] means no confirm, one cancel, one
 * gone.
 */
const calls = () => Object.values(answers).map((answer) => answer.mock.calls.length);

test.each<[string, number[], () => void]>([
  ['confirms', [1, 0, 1], () => fireEvent.press(screen.getByText('OK'))],
  ['cancels', [0, 1, 1], () => fireEvent.press(screen.getByText('Cancel'))],
  ['presses the back key', [0, 0, 1], () => void pressBack()],
])('who %s closes the dialog', async (_, expected, answer) => {
  await ask();

  answer();

  await waitFor(() => expect(screen.queryByText('Delete the report?')).toBeNull());
  expect(calls()).toEqual(expected);
});

test('a dialog that another one opened stays when the first has left', async () => {
  await drawIn('protect', () => <Text>Page</Text>);
  // The handler runs before its own dialog closes, so Second is already asked for when First goes;
  // that closing must not take Second along.
  act(() => showDialog({ title: 'First', onConfirm: () => showDialog({ title: 'Second' }) }));

  fireEvent.press(screen.getByText('OK'));

  await waitFor(() => expect(screen.queryByText('First')).toBeNull());
  expect(screen.getByText('Second')).toBeVisible();
});
