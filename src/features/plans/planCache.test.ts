import { renderHook, screen, waitFor } from '@testing-library/react-native';
import { account } from '../../../standin/phoneSettings';
import { createStandin, type Standin } from '../../../standin/testing';
import { readServiceAccount } from '../../core/shell/serviceConfig';
import { whenRestored } from '../../core/shell/store';
import { planStore, useKeptPlans } from './planCache';

const userName = account.username;
const ago = (days: number) => Date.now() - days * 86_400_000;
const shown = () => renderHook(() => useKeptPlans((kept) => kept)).result.current;

function phoneWith(savedAs: string, saved: object) {
  const world = createStandin();
  world.storage.set(
    `addService_${savedAs}`,
    JSON.stringify({ dataCache: JSON.stringify(saved), _persist: '{"version":2}' }),
  );
  return world;
}

/** Starts a module on a phone that has saved something. */
async function start(module: string, savedAs: string, saved: object) {
  const world = phoneWith(savedAs, saved);
  await restart(world, module);
  return world;
}

async function restart(world: Standin, module: string) {
  world.load(module);
  await Promise.all([readServiceAccount(), whenRestored()]);
}

const service = { strategyStatus: 'using' } as const;
const rights = [{ level: 'Basic' }];
const goods = { groupItems: [] };

test.each([
  [
    'glintra',
    'Glintra',
    {
      deviceDetailList: [
        null,
        { key: 'cam-1_0_', data: { ...service, deviceName: 'Front door' }, updateTime: ago(6) },
        { key: 'cam-2_0_', data: service, updateTime: ago(8) },
      ],
      cheapList: [{ symbol: '$', salePrice: 0.1 }],
      faqList: [{ question: 'Where?', answer: null }],
    },
    {
      cheapest: { salePrice: 0.1 },
      questions: [{ question: 'Where?' }],
      cameras: [{ key: 'cam-1_0_', service: { ...service, deviceInfo: { deviceName: 'Front door' } } }],
    },
  ],
  [
    'protect',
    'QuvoProtect',
    {
      deviceStrategyStore: [
        { key: 'cam-1_0_-1', data: service, updateTime: ago(6) },
        { key: 'cam-2_0_p', data: service },
      ],
      cheapList: [{ symbol: '$', salePrice: 3.99, level: 'Basic' }],
      faqList: null,
    },
    { cheapest: undefined, questions: [] },
  ],
])('%s reads what earlier versions have saved', async (module, savedAs, saved, expected) => {
  await start(module, savedAs, { userName, rightsList: rights, goodsStore: goods, ...saved });

  expect(shown()).toMatchObject({ rights, goods, cameras: [{ key: 'cam-1_0_', service }], ...expected });
});

test('what was shown last is there after a restart, and for no other user', async () => {
  const camera = { deviceId: 'cam-1', productId: '-1' };
  const world = await start('protect', 'QuvoProtect', { userName: 'somebody else', rights });
  expect(shown().rights).toEqual([]);

  planStore.dispatch.planCache.keepCamera({ camera, service });
  planStore.dispatch.planCache.keepCamera({ camera, trialDays: 7 });
  await planStore.dispatch.planCache.load('video');
  await waitFor(() => expect(world.storage.get('addService_QuvoProtect')).toContain('.mp4'));
  await restart(world, 'protect');

  expect(shown()).toMatchObject({
    rights: [],
    video: { source: 'https://files.standin.test/protect.mp4' },
    cameras: [{ key: 'cam-1_0_', service, trialDays: 7 }],
  });
});

describe.each([
  ['GlintraDeviceIndex', 'Glintra', 'vas.glintra.DeviceStrategyList'],
  ['QuvoProtectServiceDetail', 'QuvoProtect', 'vas.protect.DeviceStrategyList'],
])('%s', (entry, savedAs, call) => {
  const camera = { deviceId: 'cam-1', channelId: '0' };
  const odd = { strategyStatus: 'using', strategyList: [{ endTime: {} }], deviceInfo: { deviceName: {} } };
  // React says so itself.
  beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

  test('what the phone has kept and nobody can draw is asked for anew', async () => {
    const cameras = [{ key: 'cam-1_0_', service: odd, updateTime: ago(1) }];
    const world = phoneWith(savedAs, { userName, cameras });
    await world.render(entry, camera);

    expect((await screen.findAllByText('Front door')).at(-1)).toBeVisible();
  });

  test('an answer that nobody can draw does not outlive the visit', async () => {
    const world = createStandin();
    for (const _ of ['first', 'second']) world.cloud.next(call, { code: 10000, data: odd });
    await world.render(entry, camera);
    expect(await screen.findByText('Something went wrong')).toBeVisible();

    expect(world.storage.has(`addService_${savedAs}`)).toBe(false);
    await world.render(entry, camera);
    expect((await screen.findAllByText('Front door')).at(-1)).toBeVisible();
  });
});

test.each([
  ['QuvoProtectSetting', ['GetConsumerGoods', 'GetCountryRights']],
  ['GlintraSettings', ['GetCheapGoods', 'GetConsumerGoods', 'GetCountryRights', 'GetVasFAQList']],
])('%s asks once what is for sale', async (entry, calls) => {
  const world = createStandin();
  await world.render(entry);
  await waitFor(() => expect(shown().goods).toBeDefined());

  const asked = world.log.flatMap((event) => (event.kind === 'cloud' ? event.path.split('.').at(-1) : []));
  expect(asked.filter((call) => /Goods|Rights|FAQ/.test(call ?? '')).sort()).toEqual(calls);
});

test.each([
  ['QuvoProtectFreeStrategy', 'goods.info.GetCountryRights', 'Cloud recordings'],
  ['GlintraIntroduction', 'charge.info.GetVasFAQList', 'Where are my snapshots kept?'],
])('%s asks once more for what it needs, where the start has asked in vain', async (entry, call, read) => {
  const world = createStandin();
  world.cloud.next(call, { offline: true });
  await world.render(entry, { deviceId: 'cam-5', channelId: '0' });

  expect(await screen.findByText(read)).toBeVisible();
  expect(world.asked(call)).toHaveLength(2);
});
