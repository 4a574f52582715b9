import { createStandin } from '../../../standin/testing';
import { pictureAddress } from './pictures';

test.each([
  ['con_freetrialplan', 'icon_%20freetrialplan.png'],
  ['paypalIcon.png', 'paypalIcon.png'],
])('the picture %s is the file %s', (name, file) => {
  createStandin().load('protect');
  expect(pictureAddress(name)).toMatch(new RegExp(`^https://.+/webfrontstatic/b67b\\w+/${file}$`));
});
