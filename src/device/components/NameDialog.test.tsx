/*
 * Opens the dialog with the name "Kitchen", types another over it and presses Confirm, then checks
 * what reached `onConfirm` and what the field complains about.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { Text } from '../../core/ui/Text';
import { NameDialog } from './NameDialog';

test.each([
  ['  Living room ', 'Living room'],
  ['100% "ours"?', undefined, `A name can't have any of these signs: ' " \\ & = { } + ? %`],
  ['a'.repeat(33), undefined, 'This name is too long. The most is 32 characters.'],
  ['   ', undefined],
  ['', undefined],
])('a room called %j is saved as %j', async (typed, saved, problem = '') => {
  const onConfirm = jest.fn();
  await drawIn('homes', () => <Text>Rooms</Text>);
  act(() => NameDialog.show({ title: 'Name', name: 'Kitchen', placeholder: 'Please enter', onConfirm }));

  fireEvent.changeText(screen.getByDisplayValue('Kitchen'), typed);
  fireEvent.press(screen.getByText('Confirm'));

  // Without a `saved` name there must be no call at all. Blanks trim to an empty name, which
  // disables Confirm, so those rows expect no message.
  expect(onConfirm.mock.calls).toEqual(saved ? [[saved]] : []);
  if (problem) expect(screen.getByText(problem)).toBeVisible();
});
