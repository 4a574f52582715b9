import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press, type Standin, wait } from '../../../standin/testing';

const frontDoor = { deviceId: 'cam-1', channelId: '0' };
const changed = 'Something has changed meanwhile. Please check again.';
const goodsCall = 'goods.info.GetConsumerGoods';
const trialCall = 'strategy.storage.FreeStrategyDetail';

const monthly = { level: 'Basic', channelNum: 1, serviceTime: 2_678_400, isRenew: 1, curSymbol: '$' };
const monthlyAt = (salePrice: number) => ({
  code: 10000,
  data: { groupItems: [{ goodItems: [{ ...monthly, goodsId: 'basic-1-month', salePrice }] }] },
});
const trialBefore = (salePrice: number) => ({
  code: 10000,
  data: { serviceTime: 2_592_000, hasBindGoods: 1, bindGoodsData: { ...monthly, id: 'basic', salePrice } },
});

const ordered = (world: Standin) =>
  (world.asked('CreateOrder') as { goodsList: { goodsId: string }[] }[]).map(
    ({ goodsList }) => goodsList[0].goodsId,
  );
const plansWith = ({ cloud }: Standin, camera: string) =>
  cloud.state.plans.records.flatMap(({ id, cameras }) => (cameras.includes(camera) ? id : []));

async function sell(...prices: number[]) {
  const world = createStandin();
  for (const price of prices) world.cloud.next(goodsCall, monthlyAt(price));
  await world.render('QuvoProtectGoods', frontDoor);
  await press('PayPal');
  await screen.findByText('Agree and Continue');
  return world;
}

test('who has read the terms pays the price that they saw, or nothing', async () => {
  const world = await sell(3, 3);
  world.cloud.next(goodsCall, monthlyAt(4));
  world.comeBack();

  expect(await screen.findByText(changed)).toBeVisible();
  expect(screen.queryByText('Agree and Continue')).toBeNull();
  expect(screen.getByText('$4/mo')).toBeVisible();
  expect(ordered(world)).toEqual([]);
});

test('a price that is being asked for again is agreed to once it is known', async () => {
  const world = await sell(3, 3);
  world.cloud.next(goodsCall, { ...monthlyAt(3), delay: 2000 });
  world.comeBack();
  fireEvent.press(screen.getByText('Agree and Continue'));
  await wait(1000);
  expect(ordered(world)).toEqual([]);

  await wait(2000);
  await press('Agree and Continue');
  await wait(1000);
  expect(ordered(world)).toEqual(['basic-1-month']);
});

test('who wants a second plan pays the price that they saw, or nothing', async () => {
  const world = await sell(3, 3);
  world.cloud.state.orders['order-5'].device = frontDoor;
  await press('Agree and Continue');
  expect(await screen.findByText('Buy another plan?')).toBeVisible();
  world.cloud.next(goodsCall, { ...monthlyAt(4), delay: 2000 });
  world.comeBack();
  fireEvent.press(screen.getByText('Buy another plan?'));

  expect(await screen.findByText(changed, {}, { timeout: 5000 })).toBeVisible();
  await wait(500);
  expect(screen.queryByText('Buy another plan?')).toBeNull();
  expect(ordered(world)).toEqual([]);
});

test('a subscription that gets dearer while its free trial is chosen is not begun', async () => {
  const world = createStandin();
  world.cloud.next(trialCall, trialBefore(3));
  await world.render('QuvoProtectFreeStrategy', { deviceId: 'cam-5', channelId: '0' });
  await press('Activate');
  await press('Activate');
  await press('PayPal');
  await screen.findByText('Agree and Continue');
  world.cloud.next(trialCall, trialBefore(4));
  world.comeBack();

  expect(await screen.findByText(changed)).toBeVisible();
  await wait(500);
  expect(screen.queryByText('PayPal')).toBeNull();
  expect(ordered(world)).toEqual([]);
});

test('the plan that is put to use is the one that was asked about, though another one is ticked meanwhile', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { remindsOfStock: false, trials: [] });
  await world.render('QuvoProtectServiceDetail', { deviceId: 'cam-2', channelId: '1' });
  await press('Subscribe');
  await press('Activate');
  const [first, second] = await screen.findAllByRole('radio');
  fireEvent.press(first);
  world.cloud.next('vas.protect.DeviceServiceDetail', { asUsual: true, delay: 1000 });
  await press('Activate Plan');
  fireEvent.press(second);
  expect(first).toBeChecked();

  expect(await screen.findByText(/^Plus, Yearly Plan/)).toBeVisible();
  await press('Activate');
  await wait(2000);
  expect(plansWith(world, 'cam-2_0')).toEqual([7001]);
});

test('the voucher that is redeemed is the one that was looked at', async () => {
  const world = createStandin();
  await world.render('QuvoProtectIndex');
  await press('Voucher');
  const field = await screen.findByPlaceholderText('Please enter the password');
  fireEvent.changeText(field, 'BASIC1');
  world.cloud.next('vas.protect.CardInfoGet', { asUsual: true, delay: 1000 });
  await press('OK');
  fireEvent.changeText(field, 'PLUS4');
  await press('Activate');
  await wait(1000);

  const { BASIC1, PLUS4 } = world.cloud.state.plans.vouchers;
  expect(BASIC1.planId).toBeDefined();
  expect(PLUS4.planId).toBeUndefined();
});

test('no camera can be ticked while the choice is being saved', async () => {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7001 });
  await press('Manage Cameras');
  await press('Shed');
  world.cloud.next('vas.protect.StrategyBindDevice', { asUsual: true, delay: 1000 });
  await press('OK');
  await wait(500);
  fireEvent.press(screen.getByRole('checkbox', { name: /Attic/ }));

  expect(screen.getByRole('checkbox', { name: /Attic/ })).not.toBeChecked();
});
