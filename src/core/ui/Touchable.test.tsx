import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';

const onPress = jest.fn();
let now = 0;

beforeEach(() => {
  onPress.mockClear();
  now = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
});

async function draw(module: string, props?: Partial<TouchableProps>) {
  await drawIn(module, () => (
    <Touchable onPress={onPress} {...props}>
      <Text>Save</Text>
    </Touchable>
  ));
  const button = screen.getByText('Save');
  return (at: number) => {
    now = at;
    act(() => fireEvent.press(button));
  };
}

test.each([
  ['about', 800],
  ['share', 300],
  ['homes', 300],
  ['group', 800],
  ['panel', 800],
  ['glintra', 800],
  ['protect', 400],
  ['orders', 800],
])('%s drops presses for %i ms after one that counted', async (module, wait) => {
  const pressAt = await draw(module);

  pressAt(0);
  pressAt(wait - 1);
  expect(onPress).toHaveBeenCalledTimes(1);

  pressAt(wait);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each<[string, Partial<TouchableProps>, number]>([
  ['a wait of its own', { throttle: 100 }, 2],
  ['no wait', { throttle: false }, 3],
  ['disabled', { disabled: true }, 0],
  ['without a handler', { onPress: undefined }, 0],
])('%s', async (_, props, counted) => {
  const pressAt = await draw('about', props);

  for (const at of [0, 50, 120]) pressAt(at);

  expect(onPress).toHaveBeenCalledTimes(counted);
});

test('the second of two taps does not press what has come under the finger meanwhile', async () => {
  await drawIn('homes', NextPage);
  const tap = (label: string, pageY: number, timestamp: number) =>
    act(() => fireEvent.press(screen.getByText(label), { nativeEvent: { pageX: 100, pageY, timestamp } }));

  tap('Next', 300, 1000);
  tap('Delete', 302, 1200);
  expect(onPress).not.toHaveBeenCalled();

  tap('Delete', 360, 1200);
  expect(onPress).toHaveBeenCalledTimes(1);
});

function NextPage() {
  const [isThere, setThere] = useState(false);
  const label = isThere ? 'Delete' : 'Next';
  return (
    <Touchable key={label} onPress={isThere ? onPress : () => setThere(true)}>
      <Text>{label}</Text>
    </Touchable>
  );
}

test("the host's click tracking finds the element id on the pressed view", async () => {
  await draw('about', { elementId: 'quvoAbout_goRate_100002' });

  expect(screen.getByRole('button')).toHaveProp('sensorsdataparams', {
    $element_id: 'quvoAbout_goRate_100002',
  });
});
