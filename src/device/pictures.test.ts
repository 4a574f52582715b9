/*
 * Loads the share module for a given cloud and checks which server its look names for a picture.
 */
import { createStandin } from '../../standin/testing';
import { appStore } from '../core/shell/deviceApp';
import { record } from '../core/shell/record';

const folder = '/webfrontstatic/3e9286c23d3448d1a44cc4a6715181b2_20220616/';

// The third row is on the mainland and still gets the test server: the markers in the host are
// checked before the mainland flag.
test.each([
  ['api.cloud.standin.test', false, 'https://pages.standin.test'],
  ['testing.cloud.standin.test', false, 'https://testing-static.standin.test'],
  ['api-dev.mainland.standin.test', true, 'https://testing-static.standin.test'],
  ['api.mainland.standin.test', true, 'https://pages.mainland.standin.test'],
])('the cloud at %s (mainland: %s) has its pictures at "%s"', (host, mainland, origin) => {
  const world = createStandin();
  world.phone.mainland = mainland;
  world.load('share');
  appStore.dispatch.app.update({ host });

  expect(record().look.pictureAddress?.('defaultNVR')).toBe(`${origin}${folder}defaultNVR.png`);
  // A name without a file gives nothing, not an address that ends in "undefined.png".
  expect(record().look.pictureAddress?.('noneRoom')).toBeUndefined();
});
