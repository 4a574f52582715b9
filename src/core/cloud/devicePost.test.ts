import type { CloudAnswer } from '../../../standin/cloud/cloud';
import { createStandin } from '../../../standin/testing';
import { appStore } from '../shell/deviceApp';
import { reminders } from '../ui/reminders';
import { toast, toasts } from '../ui/toast';
import { type DevicePostOptions, Post } from './devicePost';

const path = 'v1/common.service.GetH5Pages';

function open(module: string) {
  const world = createStandin();
  world.load(module);
  appStore.dispatch.app.update({ extendParam: { productId: 'p1', deviceId: 'd1' } });
  toast.removeAll();
  reminders.setState([], true);
  return world;
}

/** What the caller gets, what the host is told and what the user reads. */
async function outcomeOf(module: string, answer: CloudAnswer, options?: DevicePostOptions) {
  const world = open(module);
  toast.info('older');
  world.cloud.next(path, answer);
  const result = await Post(path, {}, options).catch((failure) => ({ failure }));
  const told = world.log.flatMap((entry) => (entry.kind === 'bridge' ? entry.link : []));
  return {
    result,
    told: told.filter((link) => !link.startsWith('quvo://common/get')),
    read: toasts.getState().map(({ text }) => text),
  };
}

const older = 'older';
const offline = 'Network error.';
const logout = 'quvo://common/logout';
const gone = 'quvo://device/delete';
const exit = 'quvo://tq/exitApp';
const lost = { msg: '连接到服务器失败', code: '', url: path };
const taken = 'This device is already in the home you joined.';
const removed = 'This device is no longer in your account.';

test.each<[string, string, CloudAnswer, unknown, string[], string[]]>([
  ['about', 'nothing to tell', { code: 10000 }, undefined, [], [older]],
  ['about', 'an expired login', { code: 12002 }, { failure: { code: 12002 } }, [logout], [older]],
  ['homes', 'a device that is gone', { code: 12100 }, { failure: { code: 12100 } }, [gone, exit], [older]],
  [
    'panel',
    'a device that is gone',
    { code: 12100 },
    { failure: { code: 12100, desc: removed } },
    [gone],
    [older],
  ],
  ['share', 'a known refusal', { code: 14214 }, { failure: { code: 14214, desc: taken } }, [], [older]],
  ['homes', 'a known refusal', { code: 14214 }, { failure: { code: 14214 } }, [], [older]],
  [
    'share',
    'words for the user',
    { code: 10000, errorDesc: 'Not today' },
    { failure: { code: 19999 } },
    [],
    ['Not today'],
  ],
  ['about', 'words for the user', { code: 10000, errorDesc: 'Not today', data: 1 }, 1, [], [older]],
  [
    'about',
    'an error page',
    { status: 403 },
    { failure: { msg: '拒绝访问', code: 403, url: path } },
    [],
    [older],
  ],
  [
    'about',
    'a rare status',
    { status: 418 },
    { failure: { msg: '连接错误418', code: 418, url: path } },
    [],
    [older],
  ],
  ['share', 'no network', { offline: true }, { failure: lost }, [], [older]],
  ['group', 'no network', { offline: true }, { failure: lost }, [], [offline]],
  ['panel', 'no network', { offline: true }, { failure: lost }, [], [older, offline]],
])('%s meets %s', async (module, _, answer, result, told, read) => {
  expect(await outcomeOf(module, answer)).toEqual({ result, told, read });
});

test('a cloud that does not know the account says so in the log, once', async () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue();
  for (const _ of [1, 2]) await outcomeOf('about', { status: 401 });

  expect(logged.mock.calls).toEqual([[expect.stringContaining('does not accept the account')]]);
  logged.mockRestore();
});

test('a caller that knows better is left to tell it', async () => {
  const noDevice = await outcomeOf('share', { code: 12100 }, { deviceGone: false });
  const noNetwork = await outcomeOf('panel', { offline: true }, { networkToast: false });

  expect(noDevice.told).toEqual([]);
  expect(noNetwork.read).toEqual([older]);
});

test('a reminder of the cloud waits for the user', async () => {
  const errorReminder = { title: 'Plan', content: 'It has ended', btnList: ['I see', 'Later'] };
  const { result } = await outcomeOf('homes', { code: 10003, errorReminder });

  expect(result).toEqual({ failure: { code: 19999 } });
  expect(reminders.getState()).toEqual([{ title: 'Plan', content: 'It has ended', confirmText: 'I see' }]);
});

test('a phone with a wrong clock asks again with the time of the cloud', async () => {
  const world = open('about');
  world.cloud.clockAhead = 3600_000;

  expect(await Post(path)).toHaveProperty('pages');
});

test.each([
  ['about', 3],
  ['group', 1],
])('%s asks %d times while the cloud refuses its time', async (module, times) => {
  const world = open(module);
  for (let i = 0; i < 9; i++) world.cloud.next(path, { code: 11013, date: '2024-03-05T07:08:09Z' });

  await expect(Post(path)).rejects.toHaveProperty('code', 11013);
  expect(world.log.filter(({ kind }) => kind === 'cloud')).toHaveLength(times);
});

test.each([
  ['about', 30_000],
  ['panel', 60_000],
])('%s gives up after %d ms', async (module, limit) => {
  open(module).cloud.next(path, { code: 10000, delay: 100_000 });
  const ended = jest.fn();
  Post(path).catch(ended);

  await jest.advanceTimersByTimeAsync(limit - 1);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledWith(lost);
});

test.each([
  ['app-dev.mainland.test', 'api-dev.mainland.standin.test'],
  ['app-test.mainland.test', 'api-test.mainland.standin.test'],
  ['app.mainland.test', 'api.mainland.standin.test'],
])('in the mainland, the host app at %s leads to %s', async (appHost, apiHost) => {
  const world = createStandin();
  world.phone.mainland = true;
  world.load('about');
  world.host.next('qz://common/host', { success: true, result: { host: appHost } });
  const fetch = jest.spyOn(globalThis, 'fetch');

  await Post(path);

  expect(fetch.mock.calls[0][0]).toContain(`https://${apiHost}/`);
});
