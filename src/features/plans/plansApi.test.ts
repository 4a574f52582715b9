import { createStandin } from '../../../standin/testing';
import { readServiceAccount } from '../../core/shell/serviceConfig';
import { plansApi } from './plansApi';

const plan = { id: 7, operateId: 'order-1', grade: 'Plus' };
const [first, second] = ['cam-1', 'cam-2'].map((deviceId) => ({ deviceId, channelId: '0' }));

/** The cloud has a family of calls for each product, with answers of its own. */
test.each([
  [
    'protect',
    'vas.protect',
    { strategyInfo: plan, deviceList: [first] },
    { deviceList: [first], renewDeviceList: [second], shareDeviceNum: 2 },
    { rows: [first, { ...second, renewFlag: true }], next: undefined, borrowed: 2 },
  ],
  [
    'glintra',
    'vas.glintra',
    { ...plan, deviceList: [first] },
    { deviceList: [first, second], hasNextPage: true },
    { rows: [first, second], next: 2, borrowed: 0 },
  ],
])('in %s plans and cameras have the form that they have everywhere', async (module, family, ...answers) => {
  const [planAnswer, camerasAnswer, cameras] = answers;
  const world = createStandin();
  world.load(module);
  await readServiceAccount();
  world.cloud.next(`${family}.StrategyDeviceList`, { code: 10000, data: planAnswer });
  world.cloud.next(`${family}.DeviceList`, { code: 10000, data: camerasAnswer });

  expect(await plansApi.getPlan(7)).toEqual({ plan, cameras: [first] });
  expect(await plansApi.getCameras(plan)).toEqual(cameras);
});
