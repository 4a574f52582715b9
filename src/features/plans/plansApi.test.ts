import { createStandin } from '../../../standin/testing';
import { readServiceAccount } from '../../core/shell/serviceConfig';
import { plansApi } from './plansApi';

const plan = { id: '7', operateId: 'order-1', grade: 'Plus' };
const [first, second] = ['cam-1', 'cam-2'].map((deviceId) => ({
  deviceId,
  channelId: '0',
  velkaroPaasFlag: true,
}));

/** The cloud has a family of calls for each product, with questions and answers of its own. */
test.each([
  [
    'protect',
    'vas.protect',
    { strategyInfo: plan, deviceList: [first] },
    { deviceList: [first], renewDeviceList: [second], shareDeviceNum: 2 },
    { cameras: [first, { ...second, renewFlag: true }], borrowed: 2 },
    { strategyId: 7, deviceList: [second] },
  ],
  [
    'glintra',
    'vas.glintra',
    { ...plan, deviceList: [first] },
    { deviceList: [first, second], hasNextPage: false },
    { cameras: [first, second], borrowed: 0 },
    { strategyId: '7', operateId: 'order-1', deviceList: [{ deviceId: 'cam-2', channelId: '0' }] },
  ],
])(
  'in %s plans are asked about as everywhere',
  async (module, family, planReply, camerasReply, found, link) => {
    const world = createStandin();
    world.load(module);
    await readServiceAccount();
    const answer = (call: string, data = {}) => world.cloud.next(`${family}.${call}`, { code: 10000, data });
    answer('StrategyDeviceList', planReply);
    answer('DeviceList', camerasReply);
    answer('StrategyBindDevice');

    expect(await plansApi.getPlan('7')).toEqual({ plan, cameras: [first] });
    expect(await plansApi.getCameras(plan.id)).toEqual(found);
    await plansApi.linkCameras(plan, [{ ...second, deviceName: 'Garden' }]);
    expect(world.log.at(-1)).toHaveProperty('request', { data: link });
  },
);

test('of a camera, protection names only what each question is about', async () => {
  const world = createStandin();
  world.load('protect');
  await readServiceAccount();
  const camera = { deviceId: 'cam-1', channelId: '0', productId: 'p' };
  await plansApi.getStock();
  await plansApi.getGoods(camera);
  await plansApi.getListedService(camera);

  expect(world.asked('UserStrategyList')).toEqual([{ grade: '', bindValid: expect.anything() }]);
  expect(world.asked('GetConsumerGoods')).toEqual([
    { goodsType: 'vipStrategy', productId: 'p', isMultiCamera: 'false' },
  ]);
  expect(world.asked('DeviceStrategyList')).toEqual([{ ...camera, chargeType: 'vipStrategy' }]);
});
