import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { drawIn } from '../../../standin/drawIn';
import { takeAction } from '../../../standin/testing';
import { switchLanguage } from '../language/texts';
import { Slider } from './Slider';
import { Text } from './Text';

const chosen = jest.fn();

function Loudness({ first }: { first?: number }) {
  const [value, setValue] = useState(first);
  const change = (next: number) => {
    chosen(next);
    setValue(next);
  };
  return (
    <Slider label="Loudness" value={value} min={50} max={90} step={10} onChange={change}>
      {(value) => <Text>{`${value ?? '--'} dB`}</Text>}
    </Slider>
  );
}

/** 228 wide, so that its knob goes 200. */
async function drawSlider(first?: number) {
  chosen.mockClear();
  await drawIn('about', () => <Loudness first={first} />);
  fireEvent(screen.getByRole('adjustable'), 'layout', { nativeEvent: { layout: { width: 228 } } });
}

const drag = (end: State, ...places: number[]) =>
  fireGestureHandler(getByGestureTestId('drag Loudness'), [
    { state: State.BEGAN, x: places[0] },
    ...places.map((x) => ({ state: State.ACTIVE, x })),
    { state: end, x: places.at(-1) },
  ]);

test.each([
  [14 + 104, 70],
  [14 + 126, 80],
  [-40, 50],
  [400, 90],
])('a knob that is let go at %d means %d', async (x, value) => {
  await drawSlider();
  drag(State.END, 60, 200, x);

  expect(chosen.mock.calls).toEqual([[value]]);
  expect(await screen.findByText(`${value} dB`)).toBeVisible();
});

test('a drag that is taken away leaves the value as it was', async () => {
  await drawSlider(60);
  drag(State.CANCELLED, 60, 200);

  expect(chosen).not.toHaveBeenCalled();
  expect(await screen.findByText('60 dB')).toBeVisible();
});

test('it lies along the reading direction', async () => {
  await drawSlider(60);
  await switchLanguage('ar');
  drag(State.END, 60, 14);

  expect(chosen).toHaveBeenLastCalledWith(90);
});

test('a screen reader turns it by a step, and not beyond its ends', async () => {
  await drawSlider(65);
  const turn = (actionName: string) => takeAction(screen.getByRole('adjustable'), actionName);
  for (const way of ['increment', 'increment', 'increment', 'increment', 'decrement']) turn(way);

  expect(chosen.mock.calls.flat()).toEqual([70, 80, 90, 80]);
});
