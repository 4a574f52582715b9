import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press, take, wait } from '../../../../standin/testing';

const shed = { deviceId: 'cam-4', channelId: '0' };
const paid = { payOrderNo: 'order-1', payAppId: '2', result: 'success' };

/** Somebody has paid for a plan with three seats in another module, and comes back. */
async function comeBackFrom(launch: { deviceId?: string; channelId?: string }, obstacle = '') {
  const world = createStandin();
  const order = world.cloud.state.orders['order-1'];
  Object.assign(order, { status: 'paid', deliverAt: Date.now() + 3000 });
  order.device = launch.deviceId ? launch : undefined;
  world.cloud.state.plans.obstacle = obstacle;
  await world.render('QuvoProtectPayResult', { ...paid, ...launch });
  await wait(8000);
  expect(await screen.findByText('Purchase Successfully')).toBeVisible();
  return world;
}

test.each([
  ['for a camera', shed, '', ['Later'], 'Activated'],
  ['for a camera, and shall serve no other,', shed, '', ['Select Camera', 'OK'], 'Activated'],
  ['for the account', {}, '', ['Later'], 'The plan has been moved back to deactivated'],
  ['without any camera', {}, 'noValidDevice', ['Move back to deactivated'], 'Deactivated'],
])('a plan that was bought %s leads on', async (_, launch, obstacle, steps, expected) => {
  const world = await comeBackFrom(launch, obstacle);
  expect(screen.getByText('Yearly Plan')).toBeVisible();
  await take(steps);

  expect(await screen.findByText(expected)).toBeVisible();
  expect(world.cloud.state.plans.records.filter(({ orderNo }) => orderNo === 'order-1')).toHaveLength(1);
});

test('a payment is called a success before its plan is there, and then leads to that', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.orders['order-1'], { status: 'paid', deliverAt: Date.now() });
  world.cloud.next('vas.protect.GetStrategyInfo', { offline: true });
  world.cloud.next('vas.protect.GetStrategyInfo', { asUsual: true, delay: 9000 });
  await world.render('QuvoProtectPayResult', paid);
  await wait(1000);
  expect(screen.getByText('Purchase Successfully')).toBeVisible();
  expect(screen.queryByText('Network Unavailable')).toBeNull();
  fireEvent.press(screen.getByText('OK'));

  expect(await screen.findByText('Yearly Plan', {}, { timeout: 20_000 })).toBeVisible();
});

test('a plan that does not load can be asked for again, and the purchase stays a success', async () => {
  const world = createStandin();
  const path = 'vas.protect.StrategyDeviceList';
  world.cloud.next(path, { code: 10000, data: { strategyInfo: { id: 7001 }, deviceList: [] } });
  world.cloud.next(path, { offline: true });
  await world.render('QuvoProtectPayResult', { ...paid, payOrderNo: 'order-6' });
  expect(await screen.findByText('Purchase Successfully')).toBeVisible();
  await press('Try again');

  expect(await screen.findByText('Yearly Plan')).toBeVisible();
  expect(screen.getByText('Purchase Successfully')).toBeVisible();
});
