import { render } from '@testing-library/react-native';
import { colorOf, Icon } from './Icon';

test.each([
  [undefined, ['disc', 'tick']],
  ['', ['disc', 'tick']],
  ['red', ['red', 'red']],
  [['green'], ['green', 'tick']],
  [
    [undefined, 'white'],
    ['disc', 'white'],
  ],
  [
    ['', 'white'],
    ['disc', 'white'],
  ],
])('the colour %j paints the paths %j', (color, painted) => {
  expect(['disc', 'tick'].map((own, index) => colorOf(color, index, own))).toEqual(painted);
});

test('a greyed icon is as pale as it is told to be', () => {
  const drawn = JSON.stringify(render(<Icon name="plus" style={{ opacity: 0.4 }} />).toJSON());

  expect(drawn.match(/"opacity":[\d.]+/g)).toEqual(['"opacity":0.4']);
});
