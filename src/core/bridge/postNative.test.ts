import { NativeModules } from 'react-native';
import { type BridgeRules, postNative, requestText } from './postNative';

const component: BridgeRules = { values: 'component' };
const mixed: BridgeRules = { values: 'mixed', extendsQuery: true };
const plain: BridgeRules = { values: 'plain', keepsZero: true, rejectsWithRequest: true };

const link = 'quvo://device/rename';

test.each<[string, BridgeRules, object | undefined, string, string?]>([
  ['no parameters', component, undefined, link],
  ['nothing worth sending', component, { type: 0, name: '', shared: false }, `${link}?`],
  ['a record as a component', component, { rooms: [{ id: 1 }] }, `${link}?rooms=%5B%7B%22id%22%3A1%7D%5D`],
  ['a record as a URI', mixed, { rooms: [{ id: 1 }, 2] }, `${link}?rooms=%5B%7B%22id%22:1%7D,2%5D`],
  ['a plain record', plain, { channels: [{ id: 0 }] }, `${link}?channels=[{"id":0}]`],
  ['a page address', mixed, { url: '/a?b=1' }, `${link}?url=%2Fa%3Fb%3D1`],
  ['a zero that counts', plain, { type: 0, name: null }, `${link}?type=0`],
  ['a link that holds a query', mixed, { deviceId: 'd1' }, `${link}?a=1&deviceId=d1`, `${link}?a=1`],
  [
    'a name with separators',
    mixed,
    { name: 'a&deviceId=1#x 100%' },
    `${link}?name=a%26deviceId=1%23x 100%25`,
  ],
  ['a value that is encoded already', mixed, { picture: 'a%2Fb' }, `${link}?picture=a%2Fb`],
  ['a separator inside a record', plain, { ext: { name: 'R&D' } }, `${link}?ext={"name":"R%26D"}`],
])('%s', (_, rules, params, expected, to = link) => {
  expect(requestText(to, params, rules)).toBe(expected);
});

function hostAnswers(postNativeOfHost?: () => Promise<string>) {
  NativeModules.ZARevariZozovo = postNativeOfHost && { postNative: postNativeOfHost };
}

test('a refusal rejects with what the module expects of it', async () => {
  const refusal = '{"success":false,"msg":"no"}';
  hostAnswers(async () => refusal);

  await expect(postNative(link, { a: 1 }, { rules: component })).rejects.toBe(refusal);
  await expect(postNative(link, { a: 1 }, { rules: plain })).rejects.toEqual({
    data: refusal,
    nativeUrl: link,
    nativeParams: { a: 1 },
  });
});

test.each([
  ['no bridge', undefined],
  ['a failing bridge', () => Promise.reject(new Error('gone'))],
  ['an answer that is not JSON', async () => 'oops'],
])('%s rejects with a text, which has no code', async (_, answer) => {
  hostAnswers(answer);
  await expect(postNative(link, undefined, { rules: component })).rejects.toEqual(expect.any(String));
});

test.each(['', '{}', null])(
  'an order that the host answers with %j is taken, and a question is not answered',
  async (reply) => {
    hostAnswers(async () => reply as string);

    await expect(
      postNative(link, undefined, { rules: component, silence: 'agrees' }),
    ).resolves.toBeUndefined();
    await expect(postNative(link, undefined, { rules: component })).rejects.toEqual(expect.any(String));
  },
);

test('a host may write flags and records as texts, and null for what is not there', async () => {
  const result = { username: 'sam', clientVersion: null };
  const ask = (reply: object) => {
    hostAnswers(async () => JSON.stringify(reply));
    return postNative(link, undefined, { rules: component });
  };

  await expect(ask({ success: true, result })).resolves.toEqual({ username: 'sam' });
  await expect(ask({ success: 'true', result: JSON.stringify(result) })).resolves.toEqual({
    username: 'sam',
  });
  await expect(ask({ success: 'false', result })).rejects.toEqual(expect.any(String));
});

test('a silent host ends a call, but never one that waits for the user', async () => {
  hostAnswers(() => new Promise(() => undefined));
  const ended = jest.fn();
  postNative(link, undefined, { rules: component }).catch(ended);
  const picking = jest.fn();
  postNative(link, undefined, { rules: component, silence: 'waits' }).catch(picking);

  await jest.advanceTimersByTimeAsync(60_000);

  expect(ended).toHaveBeenCalled();
  expect(picking).not.toHaveBeenCalled();
});
