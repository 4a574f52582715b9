import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { RenewInfoPanel } from './RenewInfoPanel';

test('a subscription gets another card at the payment centre', async () => {
  const { world } = await drawIn('orders', () => (
    <RenewInfoPanel strategyId="7" chargeType="glintraStrategy" />
  ));

  expect(await screen.findByText('**** **** **** **** 4242')).toBeVisible();
  // The number of the renewal is nobody's business.
  expect(screen.getByText('order-6')).toBeVisible();
  fireEvent.press(screen.getByText('Change My Card'));
  await waitFor(() => expect(world.pages).toHaveLength(1));

  expect(world.pages[0].url).toMatch(
    /payCenter\/index.html\?orderNo=order-6&chargeType=glintraStrategy&strategyType=new&strategyId=7&/,
  );
});
