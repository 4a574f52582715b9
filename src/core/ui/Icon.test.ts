import { colorOf } from './Icon';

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
