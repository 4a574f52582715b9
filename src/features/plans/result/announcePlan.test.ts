import { createStandin, wait } from '../../../../standin/testing';

beforeEach(() => jest.useFakeTimers());

const link = { payOrderNo: 'order-1', payAppId: '4', deviceId: 'cam-1' };
const channels = JSON.stringify([{ deviceId: 'cam-1', channelId: '0' }]);

test('a bought plan reaches the host and the cameras, though its screen was left at once', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.orders['order-1'], { status: 'paid', deliverAt: Date.now() + 5000 });
  await world.render('QuvoProtectPayResult', link);
  await wait(1000);
  world.close(world.containers[0].id);
  await jest.advanceTimersByTimeAsync(10_000);

  expect(world.told('cloudStrategyStateChange')).toMatchObject([{ channels }]);
  expect(world.asked('SetDeviceAbilityBatch')).toMatchObject([{ deviceInfoList: JSON.parse(channels) }]);
});

test('the link of an order that was delivered long ago leaves detection as the user has set it', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.orders['order-1'], { status: 'paid', deliverAt: Date.now() });
  await wait(2 * 60 * 60 * 1000);
  await world.render('QuvoProtectPayResult', link);
  await wait(10_000);

  expect(world.told('cloudStrategyStateChange')).toMatchObject([{ channels }]);
  expect(world.asked('SetDeviceAbilityBatch')).toEqual([]);
});
