import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin } from '../../../standin/testing';

const list = 'strategy.order.GetOrderList';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('of two tabs that were chosen quickly, the last one is shown', async () => {
  const world = createStandin();
  await world.render('VasOrderList');
  await screen.findAllByText('Quvo Protect Plus');
  const late = { orderList: [world.cloud.state.orders['order-1']] };

  world.cloud.next(list, { code: 10000, data: late, delay: 3000 });
  fireEvent.press(screen.getByRole('tab', { name: 'Unpaid' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Processing' }));
  await screen.findByText('Quvo Protect Basic');
  await jest.advanceTimersByTimeAsync(5000);

  expect(screen.getByText('Quvo Protect Basic')).toBeVisible();
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Processing');
});
