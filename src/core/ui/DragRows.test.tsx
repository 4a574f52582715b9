import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';
import { getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { drawIn } from '../../../standin/drawIn';
import { takeAction, wait } from '../../../standin/testing';
import { DragRows } from './DragRows';
import { ScrollArea } from './ScrollArea';
import { Text } from './Text';

const rooms = ['Hall', 'Kitchen', 'Garden', 'Attic'];

let change: (rows: string[]) => void;

function Rooms() {
  const [rows, setRows] = useState(rooms);
  change = setRows;
  return (
    <ScrollArea testID="page">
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
    </ScrollArea>
  );
}

/** Names them as they stand there, by their handles. */
const order = () =>
  screen
    .getAllByRole('adjustable')
    .map(({ props }) => props['aria-label'])
    .join(', ');

/** `meanwhile` happens while the finger still holds the row. As in a browser, rows tell only where they first lay. */
function carry(y: number, translationY: number, meanwhile = () => {}) {
  for (const [index, name] of rooms.entries()) {
    fireEvent(screen.getByText(name), 'layout', { nativeEvent: { layout: { y: index * 72, height: 72 } } });
  }
  const { onStart, onUpdate, onFinalize } = (getByGestureTestId('rows') as PanGesture).handlers;
  const at = (way: number) => ({ y: y + way, translationY: way, absoluteY: 300 }) as never;
  act(() => onStart?.(at(0)));
  act(() => onUpdate?.(at(translationY)));
  act(meanwhile);
  act(() => onFinalize?.(at(translationY), true));
}

test.each([
  [80, 40, 'Hall, Garden, Kitchen, Attic'],
  [230, -400, 'Attic, Hall, Kitchen, Garden'],
  [10, 30, 'Hall, Kitchen, Garden, Attic'],
])('a row that is taken up at %d and carried by %d makes the order %s', async (y, translationY, left) => {
  await drawIn('homes', () => <Rooms />);
  carry(y, translationY);
  await wait(200);

  expect(order()).toBe(left);
  expect(screen.getByTestId('page')).toHaveProp('scrollEnabled', true);
});

test('the next drag carries the row that lies there now', async () => {
  await drawIn('homes', () => <Rooms />);
  carry(80, 40);
  await wait(200);
  carry(80, -40);
  await wait(200);

  expect(order()).toBe('Garden, Hall, Kitchen, Attic');
});

test.each([
  ['comes', ['Hall', 'Kitchen', 'Loft', 'Garden', 'Attic'], 'Hall, Loft, Garden, Kitchen, Attic'],
  ['goes', ['Kitchen', 'Garden', 'Attic'], 'Garden, Kitchen, Attic'],
  ['goes that is carried', ['Hall', 'Garden', 'Attic'], 'Hall, Garden, Attic'],
])('a row that %s while another is carried leaves the others in their order', async (_, now, left) => {
  await drawIn('homes', () => <Rooms />);
  carry(80, 40, () => change(now));
  await wait(200);

  expect(order()).toBe(left);
});

test('a screen reader moves a row by its handle', async () => {
  await drawIn('homes', () => <Rooms />);
  const step = (actionName: string) => takeAction(screen.getByLabelText('Kitchen'), actionName);
  step('decrement');
  step('decrement');

  expect(order()).toBe('Kitchen, Hall, Garden, Attic');
  expect(screen.getByLabelText('Kitchen')).toHaveAccessibilityValue({ now: 1, max: 4 });
});
