import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { wait } from '../../../standin/testing';
import { RenewInfoPanel } from './RenewInfoPanel';

test('a subscription gets another card at the payment centre', async () => {
  const { world } = await drawIn('orders', () => (
    <RenewInfoPanel strategyId="8001" chargeType="glintraStrategy" />
  ));

  expect(await screen.findByText('**** **** **** **** 4242')).toBeVisible();
  // The number of the renewal is nobody's business.
  expect(screen.getByText('order-of-8001')).toBeVisible();
  fireEvent.press(screen.getByText('Change My Card'));
  await waitFor(() => expect(world.pages).toHaveLength(1));

  expect(world.pages[0].url).toMatch(
    /payCenter\/index.html\?orderNo=order-of-8001&chargeType=glintraStrategy&strategyType=new&strategyId=8001&/,
  );
});

test('a slow old answer does not take the place of the new card', async () => {
  const path = 'strategy.order.GetPayInfoByStrategyId';
  const data = { payType: 'Card', serviceTime: 31 * 86_400, orderNo: 'order-6_2' };
  const { world } = await drawIn('orders', () => (
    <RenewInfoPanel strategyId="8001" chargeType="glintraStrategy" />
  ));
  await screen.findByText(/4242/);
  world.cloud.next(path, { code: 10000, data: { ...data, payWay: '4242' }, delay: 300 });
  world.cloud.next(path, { code: 10000, data: { ...data, payWay: '1881' } });
  world.comeBack();
  await wait(50);
  world.comeBack();
  await screen.findByText(/1881/);
  await wait(400);

  expect(screen.getByText(/1881/)).toBeVisible();
});
