import { act, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, type Standin, take, wait } from '../../../standin/testing';

type Product = 'protect' | 'glintra';

interface Journey {
  /** The entry that the host opens for a camera, as the two products call it. */
  from: Record<Product, string>;
  camera: string;
  press: string[];
  /** What the cloud is asked to do, by the end of the call's name. */
  asks: string;
  /** What people read then, what leads on from there, and which screens the host's analytics have seen. */
  ends: Record<Product, { asked: object; read: string; press?: string; seen: string[] }>;
}

const cameraPage = { protect: 'QuvoProtectServiceDetail', glintra: 'GlintraDeviceIndex' };
const camera = 'vDeviceServiceManagement';
const plan = 'vPackageDetails';

const journeys: Record<string, Journey> = {
  buy: {
    from: cameraPage,
    camera: 'cam-4',
    press: ['Subscribe', 'Subscribe', 'PayPal'],
    asks: 'CreateOrder',
    ends: {
      protect: {
        asked: { goodsList: [{ goodsId: 'entry-1-month', num: 1 }], deviceId: 'cam-4', channelId: '0' },
        read: 'Purchase Successfully',
        press: 'Completed',
        seen: [camera, 'vPackageGoods', 'vPayResult', 'vCardUselResult', camera],
      },
      glintra: {
        asked: { goodsList: [{ goodsId: 'snapshots-1-renews', num: 1 }], deviceId: 'cam-4', channelId: '0' },
        read: 'Purchase Successfully',
        press: 'Done',
        seen: [camera, 'vPackageGoods', 'vPayResult', camera],
      },
    },
  },
  try: {
    from: { protect: 'QuvoProtectFreeStrategy', glintra: 'GlintraFreeStrategy' },
    camera: 'cam-2',
    press: ['Activate'],
    asks: 'ObtainFreeStrategy',
    ends: {
      protect: {
        asked: { deviceId: 'cam-2', channelId: '0' },
        read: 'Enjoy your free trial!',
        press: 'See details',
        seen: ['vFreeTrialActivate', 'vFreeTrialResult', camera],
      },
      glintra: {
        asked: { deviceId: 'cam-2', channelId: '0' },
        read: 'Enjoy your free trial!',
        press: 'Done',
        seen: ['vFreeTrialActivate', 'vFreeTrialResult', camera],
      },
    },
  },
  'try, and subscribe': {
    from: { protect: 'QuvoProtectFreeStrategy', glintra: 'GlintraFreeStrategy' },
    camera: 'cam-5',
    press: ['Activate', 'Activate', 'PayPal'],
    asks: 'CreateOrder',
    ends: {
      protect: {
        asked: { trial: 1, trialData: { level: 'Basic', serviceTime: 2_592_000 }, deviceId: 'cam-5' },
        read: 'After 30 days',
        seen: ['vFreeTrialActivate', 'vPayResult', 'vFreeTrialResult'],
      },
      glintra: {
        asked: { trial: 1, trialData: { level: 'Basic', serviceTime: 604_800 }, deviceId: 'cam-5' },
        read: 'After 7 days',
        press: 'Done',
        seen: ['vFreeTrialActivate', 'vFreeTrialResult', camera],
      },
    },
  },
  upgrade: {
    from: cameraPage,
    camera: 'nvr-1',
    press: ['Monthly Plan', 'Upgrade', 'PayPal'],
    asks: 'CreateOrder',
    ends: {
      protect: {
        asked: { goodsList: [{ goodsId: 'plus-1-month', num: 1 }], strategyId: '7008' },
        read: 'Operation successful',
        press: 'Quvo Protect Management',
        seen: [camera, plan, 'vPayResult', 'vCardUselResult', plan],
      },
      glintra: {
        asked: { goodsList: [{ goodsId: 'snapshots-plus', num: 1 }], strategyId: '8006' },
        read: 'Operation successful',
        press: 'Done',
        seen: [camera, `${plan} Basic`, 'vUpGradeResult', camera],
      },
    },
  },
  link: {
    from: cameraPage,
    camera: 'cam-1',
    press: ['Yearly Plan', 'Manage Cameras', 'Shed', 'OK'],
    asks: 'StrategyBindDevice',
    ends: {
      protect: {
        asked: { strategyId: 7001 },
        read: 'My Plan',
        seen: [camera, plan, 'vInservice'],
      },
      glintra: {
        asked: { strategyId: 8001, operateId: 'order-of-8001' },
        read: 'Saved',
        seen: [camera, `${plan} Plus`, 'vSelectDevice Plus', camera],
      },
    },
  },
  end: {
    from: cameraPage,
    camera: 'cam-1',
    press: ['Yearly Plan', 'Cancel Auto Renew', 'Cancel Auto Renew'],
    asks: 'UnSign',
    ends: {
      protect: {
        asked: { strategyId: 7001, operateId: 'order-of-7001', strategyType: 'vipStrategy' },
        read: 'Successfully',
        seen: [camera, plan, plan],
      },
      glintra: {
        asked: { strategyId: 8001, operateId: 'order-of-8001' },
        read: 'Successfully',
        seen: [camera, `${plan} Plus`, `${plan} Plus`],
      },
    },
  },
};

const others = { protect: 'vas.glintra.', glintra: 'vas.protect.' };

function quietWorld() {
  const world = createStandin();
  world.cloud.state.snapshots.isGuided = true;
  Object.assign(world.cloud.state.plans, { remindsOfStock: false, unguided: [], hasNewRight: false });
  return world;
}

/** The payer approves, and comes back into the app. */
async function pay(world: Standin) {
  await press('PayPal');
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  const [{ answers }] = world.pages;
  world.close(world.containers[0].id);
  answers.Approve();
  await wait(8000);
}

/** Also which plan they showed, where that is told. The camera's page always says so. */
const seenIn = ({ log }: Standin) =>
  log.flatMap((entry) => {
    if (entry.kind !== 'track') return [];
    const { event_id = '', v_screen_name, v_service_level } = entry.record as Record<string, string>;
    if (!event_id.startsWith('v_screen_view')) return [];
    if (event_id.endsWith(camera) || v_screen_name === camera) return [camera];
    return [[v_screen_name, v_service_level].filter(Boolean).join(' ')];
  });

test.each(
  Object.keys(journeys).flatMap((name) => [
    [name, 'protect' as const],
    [name, 'glintra' as const],
  ]),
)('%s: %s', async (name, product) => {
  const { from, camera: deviceId, press: presses, asks, ends } = journeys[name];
  const { asked, read, press: next, seen } = ends[product];
  const world = quietWorld();
  // What the host says where there is no product.
  const channel = deviceId === 'nvr-1' ? { channelId: '2' } : {};
  await world.render(from[product], { deviceId, productId: '-1', ...channel });
  await wait(1000);
  for (const step of presses) {
    if (step === 'PayPal') await pay(world);
    else await press(step);
    await wait(300);
  }

  expect(await screen.findByText(read)).toBeVisible();
  expect(world.asked(asks)).toMatchObject([asked]);
  if (next) await press(next);
  await wait(2000);
  expect(seenIn(world)).toEqual(seen);
  const calls = world.log.flatMap((entry) => (entry.kind === 'cloud' ? entry.path : []));
  expect(calls.filter((path) => path.startsWith(others[product]))).toEqual([]);
});

test('a free plan that was taken for no camera waits among the others', async () => {
  const world = quietWorld();
  const trial = { serviceTime: 604_800, level: 'Basic', hasBindGoods: 0 };
  world.cloud.next('vas.glintra.FreeStrategyDetail', { code: 10000, data: trial });
  world.cloud.next('vas.glintra.ObtainFreeStrategy', { code: 10000, data: { id: 8002 } });
  await world.render('GlintraFreeStrategy');
  await press('Activate');
  expect(await screen.findByText('Monthly Plan')).toBeVisible();
  await press('Done');

  expect(await screen.findByRole('tab', { name: 'Deactivated', selected: true })).toBeVisible();
});

test('who has moved up to a larger plan goes back from it to the camera, not to the old plan', async () => {
  const world = quietWorld();
  world.phone.country = 'VN';
  world.cloud.state.payments.deliveryTime = 0;
  await world.render(cameraPage.protect, { deviceId: 'nvr-1', channelId: '2' });
  await take(['Monthly Plan', 'Upgrade', 'Pay with MoMo', 'Agree and Continue']);
  await waitFor(() => expect(world.pages).toHaveLength(1));
  act(() => world.pages[0].answers['Pay, and find the own way back']());
  await press('Quvo Protect Management');
  expect(await screen.findByText('Plus')).toBeVisible();
  pressBack();

  expect(await screen.findByText('Storage Used')).toBeVisible();
});
