/*
 * Feeds `launchIn` the same launch values in the various ways hosts write them, and expects
 * `values` each time.
 */
import { launchIn } from './launchValues';

const camera = { deviceId: 'cam-1', channelId: '0' };
const values = { ...camera, payAppId: '2', isFree: true, devices: [camera], plan: { salePrice: '2.99' } };
const texts = {
  ...values,
  isFree: 'true',
  devices: JSON.stringify(values.devices),
  plan: JSON.stringify(values.plan),
};
/**
 * `valueIn` turns these words into null, and `withoutNulls` then drops them, so no such key may
 * show up in the result.
 */
const unsaid = { strategyId: '', orderId: 'null', productId: 'undefined', from: null };
const inAddress = (value: unknown) => encodeURIComponent(JSON.stringify(value));

// In the row "encoded one by one", decoding the whole text first puts bare quotes inside strings,
// which is no longer JSON. `launchIn` then falls back to the text as it came and decodes `devices`
// and `plan` separately.
test.each([
  ['as they are', JSON.stringify(values), false],
  ['as texts', JSON.stringify(texts), false],
  ['with words for what is not there', JSON.stringify({ ...texts, ...unsaid }), false],
  ['encoded as a whole', inAddress({ ...texts, ...unsaid }), true],
  [
    'encoded one by one',
    JSON.stringify({ ...texts, devices: inAddress(values.devices), plan: inAddress(values.plan) }),
    true,
  ],
  ['encoded twice', encodeURIComponent(inAddress(texts)), true],
  [
    'encoded one by one, and then as a whole',
    inAddress({ ...texts, devices: inAddress(values.devices) }),
    true,
  ],
])('launch values have one form, also where they come %s', (_, extendParam, encoded) => {
  expect(launchIn({ extendParam }, { encoded })).toEqual(values);
});

// Keys ending in `Name` skip the conversion to flags. A list such as `[1]` is no record, so it
// yields no values.
test('a room may be called "true"', () => {
  expect(launchIn({ ext: '{"roomName":"true"}' })).toEqual({ roomName: 'true' });
  expect(launchIn({ extendParam: '[1]' })).toEqual({});
});
