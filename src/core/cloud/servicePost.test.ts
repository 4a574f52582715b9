/*
 * Follows calls of the service cloud from the answer to what the caller gets, what the user reads
 * in toasts and what is reported. `open` loads a module and its account, and `outcomeOf` gathers
 * the three results of a single call. The other tests cover repeats, sign-out, masking, the choice
 * of host and the method. Answers are queued before the call that shall meet them.
 */
import type { CloudAnswer } from '../../../standin/cloud/cloud';
import { createStandin } from '../../../standin/testing';
import { paymentCloud } from '../../features/payment/paymentCloud';
import { readServiceAccount, serviceConfig } from '../shell/serviceConfig';
import { toast, toasts } from '../ui/toast';
import { Post, postBy, quietly, type ServicePostOptions } from './servicePost';

const path = 'common.service.GetH5Pages';
const url = `https://api.cloud.standin.test/daz/v1/${path}`;

/**
 * The account is read before any call, since not all rules let `post` fetch it. The toasts are
 * emptied last, so that a test reads only those of its own calls.
 */
async function open(module: string) {
  const world = createStandin();
  world.load(module);
  await readServiceAccount();
  toast.removeAll();
  return world;
}

// The quiet time after a sign-out would reach into the next test.
afterEach(() => {
  // If a second sign-out was asked for, the end of the first quiet time starts another one; this
  // runs that one out too.
  jest.runAllTimers();
});

/** What the caller gets, what the user reads and for how long, and how many reports of it leave. */
async function outcomeOf(module: string, answer: CloudAnswer, options?: ServicePostOptions) {
  const world = await open(module);
  world.cloud.next(path, answer);
  // The path has a leading slash here, while the queued answer and the expected url have none. A
  // rejection is wrapped, so that it can't be taken for a result.
  const result = await Post(`/${path}`, {}, options).catch((failure) => ({ failure }));
  return {
    result,
    read: toasts.getState().map(({ text, seconds }) => [text, seconds]),
    reports: (world.asked('ErrorLogReport') as { url?: string }[]).filter((report) => report.url === url)
      .length,
  };
}

/**
 * `toEqual` passes over undefined fields, so a missing `msg` matches a failure that has none.
 */
const refused = (code: number | string, msg?: string) => ({ failure: { code, url, msg } });
const offline = 'Network Unavailable';

// Success is compared as a number, so "10000" passes. The texts of refusals are looked up by the
// code as it came, so "13400" finds none and shows no toast, where 13400 does. How long a toast
// stays, 1.5 or 3 seconds, is up to the module's rules.
test.each<[string, string, CloudAnswer, unknown, [string, number][]]>([
  ['glintra', 'a success in words', { code: '10000', data: 1 }, 1, []],
  ['glintra', 'haste', { code: 13400 }, refused(13400), [['Operation too frequent', 3]]],
  ['glintra', 'a code in words', { code: '13400' }, refused('13400'), []],
  ['orders', 'a device that is off', { code: 13002 }, refused(13002), [['Device Offline', 1.5]]],
  [
    'protect',
    'a refusal',
    { code: 11010, desc: 'no' },
    { failure: { ...refused(11010, 'no').failure, desc: 'no' } },
    [],
  ],
  ['protect', 'an expired login', { code: 12001 }, refused(12001, 'Login failed, Please login again'), []],
  ['protect', 'a broken cloud', { status: 502 }, refused(502, '网络错误'), [[offline, 3]]],
  [
    'orders',
    'no network',
    { offline: true },
    refused('', 'request error, checked the status'),
    [[offline, 1.5]],
  ],
])('%s meets %s', async (module, _, answer, result, read) => {
  // The only row that succeeds is the one with the result 1; each of the others must leave exactly
  // one report.
  const reports = result === 1 ? 0 : 1;
  expect(await outcomeOf(module, answer)).toEqual({ result, read, reports });
});

test('a silent call tells only its caller, unless the cloud itself is broken; one by the way never tells more', async () => {
  const silent = { silent: true, unreported: true };
  expect(await outcomeOf('protect', { code: 13002 }, { silent: true })).toMatchObject({
    read: [],
    reports: 1,
  });
  // Without a status a silent call rejects with the reason of the exchange itself, not with the
  // failure that carries `code`, `url` and `msg`.
  const lost = { failure: expect.any(Error) };

  expect(await outcomeOf('glintra', { code: 13002 }, silent)).toEqual({
    result: { failure: { code: 13002 } },
    read: [],
    reports: 0,
  });
  expect(await outcomeOf('glintra', { offline: true }, silent)).toEqual({
    result: lost,
    read: [],
    reports: 0,
  });
  // A status of 500 is an answer from a broken cloud, so `silent: true` still shows the toast.
  // Only `always`, as in `quietly`, throws before it.
  expect(await outcomeOf('glintra', { status: 500 }, silent)).toMatchObject({
    read: [[offline, 3]],
    reports: 0,
  });
  expect(await outcomeOf('glintra', { status: 500 }, quietly)).toMatchObject({ read: [], reports: 0 });
});

test('a phone with a wrong clock asks again with the time of the cloud, but not for ever', async () => {
  const world = await open('glintra');
  world.cloud.clockAhead = 3600_000;
  expect(await Post(path)).toHaveProperty('pages');

  // The queue must outlast the repeats: `post` counts them up to `mostRepeats`, and the 412 after
  // the last becomes the failure expected below.
  for (let i = 0; i < 9; i++) world.cloud.next(path, { status: 412 });
  await expect(Post(path)).rejects.toEqual({ msg: '连接错误412', code: 412, url });
});

// The first call tells the host and starts 3 seconds of quiet; the second and third only note that
// they asked. When that time ends the host is told again and the note is cleared, so the next
// quiet time ends without a third logout.
test('an expired login signs out at once, and once more for all that follow', async () => {
  const world = await open('protect');
  for (let i = 0; i < 3; i++) {
    world.cloud.next(path, { code: 12001 });
    await Post(path).catch(() => undefined);
  }

  expect(world.told('logout')).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(world.told('logout')).toHaveLength(2);
});

test('a report names what failed and where, and keeps every secret', async () => {
  const world = await open('protect');
  // `devices` is JSON inside a text. `masked` parses it, masks its fields and writes it back as
  // text, which is why the expected `ext` has escaped quotes.
  serviceConfig.launch = { deviceId: 'cam-1', sourceToken: 'tok_1', devices: '[{"encryptSecret":"s3cret"}]' };
  // Of these fields only `id` has an open name. Numbers get no exception: `expMonth` is masked
  // like the texts.
  const card = {
    id: 7,
    fullName: 'Ann Lee',
    state: 'Ohio',
    country: 'US',
    cardNo: '4242',
    expMonth: 12,
    paymentMethodId: 'pm_1',
  };
  world.cloud.next('*', { code: 50001, desc: 'declined' });
  // The spy starts after the account was read, so the first fetch is the payment call and the
  // second its report.
  const fetch = jest.spyOn(globalThis, 'fetch');

  await Post('strategy.pay.UpdatePayWayInfo', {
    ...card,
    device: { deviceId: 'cam-1', password: 'pass1' },
  }).catch(() => undefined);

  const hidden = '•••';
  expect(JSON.parse(String(fetch.mock.calls[1][1]?.body))).toEqual({
    data: {
      url: 'https://api.cloud.standin.test/daz/v1/strategy.pay.UpdatePayWayInfo',
      code: 50001,
      message: 'declined',
      requestBody: {
        data: {
          id: 7,
          fullName: hidden,
          state: hidden,
          country: hidden,
          cardNo: hidden,
          expMonth: hidden,
          paymentMethodId: hidden,
          device: { deviceId: 'cam-1', password: hidden },
        },
      },
      ext: `{"deviceId":"cam-1","sourceToken":"${hidden}","devices":"[{\\"encryptSecret\\":\\"${hidden}\\"}]"}`,
      name: 'quvo-protect-tq',
      version: '5.2.8.103113',
    },
  });
  expect(JSON.stringify(world.log)).not.toMatch(/Ann Lee|4242|pm_1|pass1|tok_1|s3cret/);
});

test('the payment kit finds its account, and plays without a cloud', async () => {
  const world = createStandin();
  world.load('orders');
  const Pay = postBy(() => paymentCloud);

  expect(await Pay(path)).toHaveProperty('pages');
  // Mocking is checked before the account and the sending, so the second call never reaches the
  // host and the one bridge entry stems from the first.
  serviceConfig.mocksPayments = true;
  await expect(Pay(path)).rejects.toBe('mock error');
  expect(world.log.filter(({ kind }) => kind === 'bridge')).toHaveLength(1);
});

test('the event log has a cloud of its own, and nobody hears when it fails; a caller may name another', async () => {
  const world = await open('glintra');
  const fetch = jest.spyOn(globalThis, 'fetch');
  // `post` returns for the event log before it settles the answer, so this 500 is neither thrown
  // nor shown. A report of it would appear below as a further host.
  world.cloud.next('*', { status: 500 });

  await Post('log.event.UserEventLogReport');
  await Post(path, {}, { host: 'https://files.standin.test' });

  expect(fetch.mock.calls.map(([address]) => new URL(String(address)).host)).toEqual([
    'log.cloud.standin.test',
    'files.standin.test',
  ]);
  expect(toasts.getState()).toEqual([]);
});

// With GET the params stand in the query, encoded and without the `data` wrapper that a body has.
// Without a method, POST is expected.
test.each<[ServicePostOptions['method'], string, string | undefined]>([
  [undefined, '', '{"data":{"id":1}}'],
  ['PUT', '', '{"data":{"id":1}}'],
  ['GET', '?data=%7B%22id%22%3A1%7D', undefined],
])('by %s the cloud is asked at its address%s', async (method, query, body) => {
  await open('glintra');
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"code":10000,"data":7}'));

  expect(await Post(path, { id: 1 }, { method })).toBe(7);
  expect(fetch).toHaveBeenCalledWith(
    url + query,
    expect.objectContaining({ method: method ?? 'POST', body }),
  );
});
