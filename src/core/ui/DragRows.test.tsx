import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { drawIn } from '../../../standin/drawIn';
import { DragRows } from './DragRows';
import { Text } from './Text';

const rooms = ['Hall', 'Kitchen', 'Garden', 'Attic'];

function Rooms() {
  const [rows, setRows] = useState(rooms);
  return (
    <>
      <Text>{rows.join(', ')}</Text>
      <DragRows
        rows={rows}
        keyOf={(name) => name}
        nameOf={(name) => name}
        onOrder={setRows}
        renderRow={(name, handle) => (
          <>
            <Text>{name}</Text>
            {handle}
          </>
        )}
      />
    </>
  );
}

test.each([
  [80, 110, 'Hall, Garden, Kitchen, Attic'],
  [230, -400, 'Attic, Hall, Kitchen, Garden'],
  [10, 20, 'Hall, Kitchen, Garden, Attic'],
])('a row that is taken up at %d and carried by %d makes the order %s', async (y, translationY, order) => {
  await drawIn('homes', () => <Rooms />);
  for (const [index, name] of rooms.entries()) {
    fireEvent(screen.getByText(name), 'layout', { nativeEvent: { layout: { y: index * 72, height: 72 } } });
  }
  fireGestureHandler(getByGestureTestId('rows'), [
    { state: State.BEGAN, y, translationY: 0, absoluteY: 300 },
    { state: State.ACTIVE, y, translationY: 0, absoluteY: 300 },
    { y: y + translationY, translationY, absoluteY: 300 },
    { state: State.END, y: y + translationY, translationY, absoluteY: 300 },
  ]);
  expect(await screen.findByText(order)).toBeVisible();
});

test('a screen reader moves a row by its handle', async () => {
  await drawIn('homes', () => <Rooms />);
  const step = (actionName: string) =>
    fireEvent(screen.getByLabelText('Kitchen'), 'accessibilityAction', { nativeEvent: { actionName } });
  step('decrement');
  step('decrement');

  expect(screen.getByText('Kitchen, Hall, Garden, Attic')).toBeVisible();
  expect(screen.getByLabelText('Kitchen')).toHaveAccessibilityValue({ now: 1, max: 4 });
});
