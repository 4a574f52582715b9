import { createStandin, type Standin, wait } from '../../../../standin/testing';

const link = { payOrderNo: 'order-1', payAppId: '4', deviceId: 'cam-1' };
/** The phone remembers the last order that it has sent somebody off to pay. */
const pay = ({ storage }: Standin, orderNo = 'order-1') =>
  storage.set('vipStrategy:OrderCache', JSON.stringify({ userId: '700100', orderNo, payAppId: '4' }));

const channels = JSON.stringify([{ deviceId: 'cam-1', channelId: '0' }]);

test('a bought plan reaches the host and the cameras, though its screen was left at once', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.orders['order-1'], { status: 'paid', deliverAt: Date.now() + 5000 });
  pay(world);
  await world.render('QuvoProtectPayResult', link);
  await wait(1000);
  world.close(world.containers[0].id);
  await jest.advanceTimersByTimeAsync(10_000);

  expect(world.told('cloudStrategyStateChange')).toMatchObject([{ channels }]);
  expect(world.asked('SetDeviceAbilityBatch')).toMatchObject([{ deviceInfoList: JSON.parse(channels) }]);
});

test.each([
  ['again', () => undefined, 1],
  ['after another order was paid', (world: Standin) => pay(world, 'order-3'), 0],
])(
  'the link of a paid order that is opened %s leaves detection as the user has set it',
  async (_, since, asked) => {
    const world = createStandin();
    Object.assign(world.cloud.state.orders['order-1'], { status: 'paid', deliverAt: Date.now() });
    pay(world);
    since(world);
    for (const _ of ['first', 'second']) {
      await world.render('QuvoProtectPayResult', link);
      await wait(10_000);
      world.close(world.containers[0].id);
    }

    expect(world.told('cloudStrategyStateChange')).toMatchObject([{ channels }, { channels }]);
    expect(world.asked('SetDeviceAbilityBatch')).toHaveLength(asked);
  },
);
