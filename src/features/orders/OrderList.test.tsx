import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../standin/testing';

const list = 'strategy.order.GetOrderList';

test('of two tabs that were chosen quickly, the last one is shown', async () => {
  const world = createStandin();
  await world.render('VasOrderList');
  await screen.findAllByText('Quvo Protect Plus');
  const late = { orderList: [world.cloud.state.orders['order-1']] };

  world.cloud.next(list, { code: 10000, data: late, delay: 3000 });
  fireEvent.press(screen.getByRole('tab', { name: 'Unpaid' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Processing' }));
  await screen.findByText('Quvo Protect Basic');
  await wait(5000);

  expect(screen.getByText('Quvo Protect Basic')).toBeVisible();
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Processing');
});

test('the list opens the order that was pressed', async () => {
  const world = createStandin();
  await world.render('VasOrderList');
  fireEvent.press(await screen.findByText('Glintra Plus'));

  expect(await screen.findByText('order-2')).toBeVisible();
});

test('the end of the list brings the next page, until there is none', async () => {
  const world = createStandin();
  await world.render('VasOrderList', { type: 'dealDone' });
  for (const _ of [1, 2, 3]) {
    fireEvent((await screen.findAllByText('Quvo Protect Basic'))[0], 'endReached');
    await wait(100);
  }

  expect(world.asked(list)).toMatchObject([1, 2].map((pageNum) => ({ pageNum, pageSize: 20, status: '1' })));
});

test('an order that a new one has moved to the next page is listed once', async () => {
  const world = createStandin();
  const moved = { orderNo: 'moved', createTime: 1_700_000_000, goodList: [] };
  const page = { code: 10000, data: { orderList: [moved], hasNext: true } };
  world.cloud.next(list, page);
  world.cloud.next(list, page);
  await world.render('VasOrderList');
  fireEvent(await screen.findByText(/^2023/), 'endReached');
  await wait(100);

  expect(world.asked(list)).toHaveLength(2);
  expect(screen.getAllByText(/^2023/)).toHaveLength(1);
});

test('the first screen counts as there once its orders are', async () => {
  const world = createStandin();
  const isReported = () => JSON.stringify(world.log).includes('f_view_homeScreen');
  world.cloud.next(list, { code: 10000, data: { orderList: [] }, delay: 3000 });
  await world.render('VasOrderList');

  await wait(2000);
  expect(isReported()).toBe(false);
  await wait(2000);
  expect(isReported()).toBe(true);
});

test('whoever has no orders reads so, however the cloud puts it', async () => {
  const world = createStandin();
  world.cloud.next(list, { code: 10000, data: { orderList: null } });
  await world.render('VasOrderList');

  expect(await screen.findByText('No order')).toBeVisible();
});

test('orders that the cloud does not tell are asked for again, by whoever has read why', async () => {
  const world = createStandin();
  world.cloud.next(list, { code: 13500 });
  await world.render('VasOrderList');
  expect(await screen.findByText('Operation Failed')).toBeVisible();
  await press('Try again');

  expect(await screen.findByText('Glintra Plus')).toBeVisible();
});

test('an order that was paid on top of the list is not offered to be paid again', async () => {
  const world = createStandin();
  await world.render('VasOrderList', { type: 'unpaid' });
  await screen.findByText('Quvo Protect Plus');
  world.cloud.state.orders['order-1'].status = 'paid';
  world.comeBack();

  await waitForElementToBeRemoved(() => screen.queryByText('Quvo Protect Plus'));
});

test('an order that was cancelled reads so in the list, though it cannot be read again', async () => {
  const world = createStandin();
  await world.render('VasOrderList', { type: 'unpaid' });
  const offered = await screen.findAllByText('Pay');
  await press('Quvo Protect Plus');
  await press('Cancel Order');
  await screen.findByText('Are you sure to cancel this order?');
  world.cloud.next('strategy.order.CloudStorageOrderCancel', { asUsual: true });
  for (let call = 0; call < 9; call++) world.cloud.next('*', { offline: true });
  fireEvent.press(screen.getAllByRole('button', { name: 'Cancel Order' }).at(-1)!);
  await screen.findByText('Failed to load.');
  fireEvent.press(screen.getByTestId('header-back'));

  expect(await screen.findByText('Cancelled')).toBeVisible();
  expect(screen.getAllByText('Pay')).toHaveLength(offered.length - 1);
});

test('an order of which the cloud tells little is listed without the rest', async () => {
  const world = createStandin();
  const bare = {
    orderNo: 'bare',
    goodList: [
      { goodId: 1, goodTypeId: 4 },
      { goodId: 2, goodNum: 0 },
    ],
  };
  world.cloud.next(list, { code: 10000, data: { orderList: [bare] } });
  await world.render('VasOrderList');

  expect(await screen.findByText('Quvo Protect Basic')).toBeVisible();
  expect(screen.queryByText(/NaN|undefined/)).toBeNull();
  // A bare number among views ends the app.
  expect(screen.getByText('x 0')).toBeVisible();
});
