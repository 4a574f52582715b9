/*
 * On a page 375 wide, 800px is cut to 375, while 320 and 100% stay.
 */
import { htmlPage } from './htmlPage';

test.each([
  ['800px', '375'],
  ['320', '320'],
  ['100%', '100%'],
])('a video as wide as %s is shown at %s', (width, shown) => {
  expect(htmlPage(`<video width="${width}" src="a.mp4">`, 375)).toContain(
    `<video width="${shown}" src="a.mp4">`,
  );
});
