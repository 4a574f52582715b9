/*
 * Checks which marketplace page sells a plan and which overseas address replaces a mainland one.
 */
import { serviceConfig } from '../../core/shell/serviceConfig';
import { marketplacePage, overseasAddress } from './otherEdition';

// The whole language code has to match, in either case, so ru-RU finds no page. Any level but plus
// gets the basic page.
test.each([
  ['RU', 'plus', 'https://market.standin.test/plans/plus'],
  ['ru', 'starter', 'https://market.standin.test/plans/basic'],
  ['ru-RU', 'plus', undefined],
])('in %s, %s is sold at %s', (language, level, page) => {
  serviceConfig.language = language;
  expect(marketplacePage(level)).toBe(page);
});

// The first host contains the second, and hosts are found by inclusion, so the first row also
// checks that its longer name survives.
test.each([
  ['https://functionlog.mainland.standin.test/a', 'https://functionlog.cloud.standin.test/a'],
  ['https://log.mainland.standin.test/a', 'https://log.cloud.standin.test/a'],
  ['https://api-debug.cloud.standin.test/a', 'https://api-debug.cloud.standin.test:7443/a'],
  ['https://elsewhere.test/a', 'https://elsewhere.test/a'],
])('%s is %s overseas', (address, twin) => {
  expect(overseasAddress(address)).toBe(twin);
});
