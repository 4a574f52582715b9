import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, wait } from '../../../../standin/testing';
import { navigation } from '../../../core/shell/navigation';

const page = 'QuvoProtectFreeStrategy';
const alone = { deviceId: 'cam-2', channelId: '1' };
const bound = { deviceId: 'cam-5', channelId: '0' };
const take = 'vas.protect.ObtainFreeStrategy';
const begun = 'Enjoy your free trial!';

const trialsOf = (world: ReturnType<typeof createStandin>) =>
  world.cloud.state.plans.records.filter(({ isFree, orderNo }) => isFree && !orderNo.startsWith('order-of'));

test('one press takes one trial, pressed twice, and the host hears of it', async () => {
  const world = createStandin();
  await world.render(page, alone);
  const activate = await screen.findByText('Activate');
  fireEvent.press(activate);
  fireEvent.press(activate);

  expect(await screen.findByText(begun)).toBeVisible();
  expect(trialsOf(world)).toMatchObject([{ cameras: ['cam-2_0'] }]);
  await waitFor(() => expect(world.told('cloudStrategyStateChange')).toHaveLength(1), { timeout: 3000 });
});

test('who goes back while a trial is taken stays on the page of the camera, which then shows it', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { remindsOfStock: false, unguided: [], hasNewRight: false });
  await world.render('QuvoProtectServiceDetail', alone);
  await press('Activate');
  await screen.findByText('Congratulations');
  world.cloud.next(take, { asUsual: true, delay: 3000 });
  await press('Activate');
  await wait(500);
  pressBack();
  await wait(5000);

  expect(screen.queryByText(begun)).toBeNull();
  expect(await screen.findByText('7 Days Plan')).toBeVisible();
});

test("a trial for another maker's camera tells its limits, and promises no detection", async () => {
  const world = createStandin();
  world.cloud.state.plans.trials.push('cam-6');
  await world.render(page, { deviceId: 'cam-6', channelId: '0' });
  expect(await screen.findByText(/^\* /)).toBeVisible();
  await press('Activate');

  expect(await screen.findByText(begun)).toBeVisible();
  expect(await screen.findByText('7 Days Plan')).toBeVisible();
  expect(screen.queryByText(/detections have been turned on/)).toBeNull();
});

test.each([
  ['is refused', { code: 13503 }, 'Free trial plan is in effect', 0],
  ['is lost on its way', { offline: true as const }, 'Network Unavailable', 0],
  ['is done, and its answer lost', { lost: true as const }, begun, 1],
])('a trial that %s is told as it is', async (_, answer, told, trials) => {
  const world = createStandin();
  await world.render(page, alone);
  world.cloud.next(take, answer);
  await press('Activate');

  expect(await screen.findByText(told)).toBeVisible();
  expect(trialsOf(world)).toHaveLength(trials);
});

test.each([
  ['a camera without a plan', alone],
  ['a camera whose old plan has ended', { deviceId: 'cam-4', channelId: '0', orderNo: 'order-1' }],
])('a free plan for %s that is still on its way is not called begun', async (_, launch) => {
  const world = createStandin();
  Object.assign(world.cloud.state.orders['order-1'], { status: 'paid', deliverAt: undefined });
  await world.render('QuvoProtectFreeStrategyResult', launch);

  expect(await screen.findByText(/^Your plan is on its way/)).toBeVisible();
  expect(screen.queryByText(begun)).toBeNull();
});

test.each([
  // The press itself asks for the plan, too.
  [page, 'vas.protect.StrategyDeviceList', [{ code: 13500 }, { code: 13500 }]],
  ['GlintraFreeStrategy', 'vas.glintra.FreeStrategyResult', [{ code: 10000, data: { strategyList: [] } }]],
])('in %s, a free plan that is late comes by itself', async (entry, path, notYet) => {
  const world = createStandin();
  await world.render(entry, alone);
  await screen.findByText('Activate');
  for (const answer of notYet) world.cloud.next(path, answer);
  await press('Activate');
  expect(await screen.findByText(/^Your plan is on its way/)).toBeVisible();
  world.cloud.next(path, { offline: true });
  await wait(10_000);
  expect(screen.getByText(/^Your plan is on its way/)).toBeVisible();
  expect(screen.queryByText('Network Unavailable')).toBeNull();
  await wait(10_000);

  expect(screen.getByText(begun)).toBeVisible();
  const { length } = world.asked(path);
  await wait(20_000);
  expect(world.asked(path)).toHaveLength(length);
});

test.each([
  ['agrees', { asUsual: true as const }, /detections have been turned on/],
  ['refuses', { code: 13002 }, /^Enhanced AI Detection is still off/],
])('detection is called on only where the cloud %s', async (_, answer, told) => {
  const world = createStandin();
  await world.render(page, alone);
  world.cloud.next('vas.protect.SetDeviceAbilityBatch', answer);
  await press('Activate');

  expect(await screen.findByText(told, {}, { timeout: 3000 })).toBeVisible();
});

test.each([
  ['order-1', 'Unpaid'],
  ['order-8', 'Refunded'],
])('a link to the trial of %s, which is not paid, leads to that order', async (orderNo, state) => {
  const world = createStandin();
  await world.render('QuvoProtectFreeStrategyResult', { ...alone, orderNo });

  expect(await screen.findByText(state)).toBeVisible();
});

test('a trial before a subscription is free, and says what follows', async () => {
  const world = createStandin();
  await world.render(page, bound);
  await press('Activate');
  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent(/\$4\.99\/mo/);
  await press('Activate');
  await press('PayPal');
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toMatchObject([{ facts: { Amount: '$0' } }]));
  const [{ answers }] = world.pages;
  world.close(world.containers[0].id);
  answers.Approve();

  expect(await screen.findByText(begun, {}, { timeout: 8000 })).toBeVisible();
  expect(await screen.findByText(/^Renews at/)).toBeVisible();
  expect(trialsOf(world)).toMatchObject([{ cameras: ['cam-5_0'] }]);
});

test.each([
  ['stands in its way', { code: 13403, data: { orderNo: 'order-1' } }, 'See details', 'Unpaid'],
  ['is paid already', { code: 13408 }, undefined, 'Total'],
])('nothing lies over an order that %s', async (_, refusal, step, read) => {
  const world = createStandin();
  await world.render(page, bound);
  await press('Activate');
  await press('Activate');
  await press('PayPal');
  world.cloud.next('strategy.order.CreateOrder', refusal);
  await press('Agree and Continue');
  if (step) await press(step);
  await wait(1000);

  expect(screen.getAllByText(read).at(-1)).toBeVisible();
  expect(screen.queryByText('PayPal')).toBeNull();
});

test.each([
  ['QuvoProtectServiceDetail', 'See details'],
  ['GlintraDeviceIndex', 'Done'],
])('after a trial, %s stands there once', async (entry, done) => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { remindsOfStock: false, unguided: [], hasNewRight: false });
  world.cloud.state.snapshots.isGuided = true;
  await world.render(entry, alone);
  await press('Activate');
  await screen.findByText('Congratulations');
  await press('Activate');
  await press(done);
  await screen.findByText('7 Days Plan');
  expect(navigation.getRootState()?.routes).toHaveLength(1);
});

test('free days alone lead into no subscription', async () => {
  const world = createStandin();
  await world.render(page, bound);
  await press('Activate');
  await press(/^7/);
  world.cloud.next(take, { asUsual: true, delay: 2000 });
  fireEvent.press(screen.getAllByText('Activate').at(-1)!);
  await wait(1000);
  expect(screen.queryByRole('radio')).toBeNull();

  expect(await screen.findByText(begun)).toBeVisible();
  expect(world.asked('CreateOrder')).toEqual([]);
});

test('who has paid in the wallet sees what has begun, though the offer is gone meanwhile', async () => {
  const world = createStandin();
  world.phone.country = 'VN';
  await world.render(page, bound);
  await press('Activate');
  await press('Activate');
  await press('Pay with MoMo');
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  world.cloud.state.payments.deliveryTime = 0;
  world.cloud.next('strategy.pay.GetPayResult', { asUsual: true, delay: 500 });
  act(() => world.pages[0].answers['Pay, and find the own way back']());

  await waitFor(() => expect(screen.getByText(begun)).toBeVisible(), { timeout: 8000 });
});

test.each([
  [page, 'AddDevice_FreeTrial_Activate'],
  ['GlintraFreeStrategy', 'user_add_device'],
])('%s after a camera was added on an iPhone makes way for the home page', async (entry, enter_from) => {
  const world = createStandin();
  world.phone.system = 'ios';
  await world.render(entry, { ...alone, enter_from });
  await press('Later');

  await waitFor(() => expect(world.told('go/home')).toHaveLength(1));
});

test('a camera without a trial is sent on at once, and a question that failed can be asked again', async () => {
  const world = createStandin();
  world.cloud.next('strategy.storage.FreeStrategyDetail', { offline: true });
  await world.render(page, { deviceId: 'cam-4', channelId: '0' });
  await press('Try again');
  await wait(500);

  expect(world.containers).toHaveLength(0);
});

test('who comes back to the ways to pay before the network does can ask again', async () => {
  const world = createStandin();
  await world.render(page, bound);
  await press('Activate');
  await press('Activate');
  await screen.findByText('PayPal');
  world.phone.offline = true;
  world.switchApps();
  await wait(1000);
  world.phone.offline = false;
  await press('Try again');
  await press('PayPal');
  await press('Agree and Continue');
  await wait(2000);

  expect(world.pages).toMatchObject([{ title: 'PayPal' }]);
});
