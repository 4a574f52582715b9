import { renderHook, waitFor } from '@testing-library/react-native';
import { account } from '../../../standin/phone';
import { createStandin, type Standin } from '../../../standin/testing';
import { readServiceAccount } from '../../core/shell/serviceConfig';
import { whenRestored } from '../../core/shell/store';
import { planStore, useKeptPlans } from './planCache';

const userName = account.username;
const ago = (days: number) => Date.now() - days * 86_400_000;
const shown = () => renderHook(() => useKeptPlans((kept) => kept)).result.current;

/** Starts a module on a phone that has saved something. */
async function start(module: string, savedAs: string, saved: object) {
  const world = createStandin();
  world.storage.set(
    `addService_${savedAs}`,
    JSON.stringify({ dataCache: JSON.stringify(saved), _persist: '{"version":2}' }),
  );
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
        { key: 'cam-1_0_', data: service, updateTime: ago(6) },
        { key: 'cam-2_0_', data: service, updateTime: ago(8) },
      ],
      cheapList: [{ symbol: '$', salePrice: 0.1 }],
      faqList: [{ question: 'Where?' }],
    },
    { cheapest: { salePrice: 0.1 }, offers: [], questions: [{ question: 'Where?' }] },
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
    },
    { cheapest: undefined, offers: [{ salePrice: 3.99 }] },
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
  await planStore.dispatch.planCache.loadVideo();
  await waitFor(() => expect(world.storage.get('addService_QuvoProtect')).toContain('.mp4'));
  await restart(world, 'protect');

  expect(shown()).toMatchObject({
    rights: [],
    video: { source: 'https://files.standin.test/protect.mp4' },
    cameras: [{ key: 'cam-1_0_', service, trialDays: 7 }],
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
