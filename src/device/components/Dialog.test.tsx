import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { pressBack } from '../../../standin/testing';
import { remind } from '../../core/ui/reminders';
import { Text } from '../../core/ui/Text';
import { Dialog } from './Dialog';

const show = (title: string, onConfirm?: () => void) => act(() => Dialog.show({ title, onConfirm }));
const Page = () => <Text>Page</Text>;

test.each([
  ['about', true],
  ['share', false],
  ['homes', false],
  ['group', true],
  ['panel', true],
])('%s: a second dialog opens beside the first: %s', async (module, opens) => {
  await drawIn(module, Page);
  show('First');
  show('Second');

  expect(screen.queryByText('Second') !== null).toBe(opens);

  pressBack();
  if (opens) expect(await screen.findByText('First')).toBeVisible();
  else await screen.findByText('Page');
  show('Third');
  expect(await screen.findByText('Third')).toBeVisible();
});

test('an answer may open the next dialog, which stays when the first has left', async () => {
  await drawIn('share', Page);
  show('Delete?', () => Dialog.show({ title: 'Really?' }));

  fireEvent.press(screen.getByText('Confirm'));

  expect(await screen.findByText('Really?')).toBeVisible();
  expect(screen.queryByText('Delete?')).toBeNull();
});

test("the cloud's messages are shown one after the other, equal ones once", async () => {
  await drawIn('share', Page);
  act(() => {
    for (const content of ['Expired', 'Expired', 'Removed']) remind({ content });
  });

  expect(await screen.findByText('Expired')).toBeVisible();
  expect(screen.queryByText('Removed')).toBeNull();
  fireEvent.press(screen.getByText('Confirm'));
  expect(await screen.findByText('Removed')).toBeVisible();
  fireEvent.press(screen.getByText('Confirm'));
  expect(await screen.findByText('Page')).toBeVisible();
  expect(screen.queryByText('Expired')).toBeNull();
});
