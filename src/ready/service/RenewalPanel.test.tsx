/*
 * Draws the panel, presses its button and checks both effects: the callback runs once and one page
 * opens.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { press } from '../../../standin/testing';
import { RenewalPanel } from './RenewalPanel';

test('a subscription gets another card at the payment centre for all services', async () => {
  const change = jest.fn();
  const { world } = await drawIn('orders', () => (
    <RenewalPanel strategyId="8001" chargeType="glintraStrategy" onChange={change} />
  ));
  expect(await screen.findByText('**** **** **** **** 4242')).toBeVisible();
  await press('Change My Card');
  await waitFor(() => expect(world.pages).toHaveLength(1));

  // The order number was never passed as a prop, so finding it in the address shows that the
  // loaded answer reached the payment centre.
  expect(change).toHaveBeenCalledTimes(1);
  expect(world.pages[0].url).toMatch(
    /oversea-payment\/payCenter\/index.html\?orderNo=order-of-8001&chargeType=glintraStrategy&strategyType=new&strategyId=8001&/,
  );
});
