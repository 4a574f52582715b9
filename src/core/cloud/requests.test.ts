import { createStandin } from '../../../standin/testing';
import { paymentCloud } from '../../features/payment/paymentCloud';
import { appStore } from '../shell/deviceApp';
import { readServiceAccount } from '../shell/serviceConfig';
import { Post as devicePost } from './devicePost';
import { postBy, Post as servicePost } from './servicePost';

const app = { language: 'en-GB', clientVersion: '6.12.0' };
/**
 * The ß here and the ü in the params take two bytes each in UTF-8, so a signature made over other
 * bytes would not match.
 */
const account = {
  clientUA: btoa(JSON.stringify(app)),
  host: 'cloud.test',
  clientVersion: 'V6.12.0',
  username: 'a1b2c3d4',
  password: 'Straße 7',
};
/**
 * Only the name makes a guest: `send` compares it with `settings.guestAccount`, then signs with
 * the guest password of the settings and writes `default` before the name instead of `uuid`.
 */
const guest = { ...account, username: 'guest-of-standin' };
const device = { productId: 'p1', deviceId: 'd1' };
const params = { name: 'Küche' };

/**
 * The device is put into the store before every such call, yet only some modules are expected to
 * send it along.
 */
const asDevice = async () => {
  appStore.dispatch.app.update({ extendParam: device });
  await devicePost('v1/device.info.Rename', params);
};
/**
 * The account has to be read first: where the rules add the module to the client record, an empty
 * `clientUA` throws before anything is sent.
 */
const asService = async () => {
  await readServiceAccount();
  await servicePost('device.info.Rename', params);
};
/**
 * No account is read here, and the path starts with a slash; the address must come out the same.
 */
const asPayment = () => postBy(() => paymentCloud)('/device.info.Rename', params);

/** The signatures were worked out with Python's hmac and hashlib, over the lines that the cloud signs. */
test.each<[string, string, () => Promise<unknown>, object, object, string, typeof account?]>([
  ['about', 'the request as it is', asDevice, app, params, 'W5Shjs4lku/ScO4OPrTtZuULei+JARCXMoHBEUk+Iu4='],
  [
    'share',
    'the user with it',
    asDevice,
    { ...app, country: 'GB', userLabel: '3' },
    params,
    'oHRI85OP9oRkEc/gNtwYnxJXq4JnzOFL0/gF6a027Bw=',
  ],
  [
    'homes',
    'the device in front',
    asDevice,
    app,
    { ...device, ...params },
    't9qsfmMxs/25mEJHG/a0q1gFT0PRHJOk/YVkPhT6pAM=',
  ],
  [
    'group',
    'a mark of groups',
    asDevice,
    app,
    { ...device, groupControlFlg: 1, ...params },
    'SC6OF+T/OJyl+u9aieKhGYx9rGlYjhaILdVC3tDBPo8=',
  ],
  [
    'panel',
    'the device in front',
    asDevice,
    app,
    { ...device, ...params },
    't9qsfmMxs/25mEJHG/a0q1gFT0PRHJOk/YVkPhT6pAM=',
  ],
  [
    'glintra',
    'the module with it',
    asService,
    { ...app, tqVersion: '5.5.0.112811', tqName: 'glintra-oversea' },
    params,
    'CNEexv54zHCiduF3YXUk44beWInkvdWkny51ZQcH5B4=',
  ],
  [
    'protect',
    'the module with it',
    asService,
    { ...app, tqVersion: '5.2.8.103113', tqName: 'quvo-protect-tq' },
    params,
    'D5QH5VFUVfKGJni0kDj0brz3IzsmBnjpOObPXsw8bUA=',
  ],
  [
    'orders',
    'the guest account',
    asService,
    { ...app, tqVersion: '5.5.0.103003', tqName: 'vas-order-oversea' },
    params,
    'mKpVtwPNOfjE2QA8YuDZ5QlcBuQd+cetR7mLPyZA25I=',
    guest,
  ],
  [
    'orders',
    'what the payment kit sends, which finds the account itself',
    asPayment,
    app,
    params,
    'PKjoekl+0hz1ofQQ8kg8EtVK7++duziuYBVyR+DYPzA=',
  ],
])('%s: %s', async (module, _, call, client, data, signature, user = account) => {
  jest.useFakeTimers({ now: new Date('2024-03-05T07:08:09Z') });
  // With 0 each pick is the first letter of the alphabet, so the nonce is 32 times A.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const world = createStandin();
  world.load(module);
  world.host.next('quvo://common/getOauthInfo', { success: true, result: user });
  world.host.next('quvo://common/getUserInfo', {
    success: true,
    result: { countryCode: 'GB', userLabel: '3' },
  });
  world.cloud.next('*', { code: 10000 });
  const fetch = jest.spyOn(globalThis, 'fetch');

  await call();

  const [address, request] = fetch.mock.calls[0];
  const headers = request?.headers as Record<string, string>;
  expect(address).toBe('https://cloud.test/daz/v1/device.info.Rename');
  // Compared as text, so the order of the fields counts: the device stands before the params. The
  // digest of this text is part of what is signed.
  expect(request?.body).toBe(JSON.stringify({ data }));
  expect(JSON.parse(atob(headers['x-daz-client-ua']))).toEqual(client);
  expect(headers).toMatchObject({
    'Content-Type': 'application/json; charset=UTF-8',
    'x-daz-date': '2024-03-05T07:08:09Z',
    'x-daz-nonce': 'A'.repeat(32),
    'x-daz-username': `${user === guest ? 'default' : 'uuid'}\\${user.username}`,
    'x-daz-signature': signature,
  });
});
