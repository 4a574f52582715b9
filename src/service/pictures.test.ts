/*
 * Checks the address that a loaded module's look gives for a picture: HTTPS, the shared static
 * path, a folder and the expected file.
 */
import { createStandin } from '../../standin/testing';
import { record } from '../core/shell/record';

test.each([
  ['protect', 'con_freetrialplan', 'icon_%20freetrialplan.png'],
  ['protect', 'bg_slogan', 'bg_slogan.png'],
  ['glintra', 'bg_slogan', 'bg_01.png'],
  ['orders', 'paypalIcon', 'paypalIcon.png'],
] as const)('in the folder of %s, the picture %s is the file %s', (module, name, file) => {
  // Loading comes first, as the look is read from the record afterwards.
  createStandin().load(module);
  expect(record().look.pictureAddress?.(name)).toMatch(
    new RegExp(`^https://.+/webfrontstatic/\\w+/${file}$`),
  );
});
