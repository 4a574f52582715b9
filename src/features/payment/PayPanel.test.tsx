import { screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { press } from '../../../standin/testing';
import { PayPanel } from './PayPanel';

test('a panel with ways of its own offers no others, names the former price, and pays at once where there are no terms', async () => {
  const pay = jest.fn();
  await drawIn('orders', () => (
    <PayPanel
      noTerms
      about="plan"
      idPrefix="Order"
      payTypes={[{ payAppId: '4', sort: 1 }]}
      price={{ symbol: '$', amount: 3, struck: 5 }}
      onPay={pay}
    />
  ));
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.getByLabelText('Former price: $5')).toBeVisible();
  await press('Pay with MoMo');

  expect(pay).toHaveBeenCalledWith('4');
});
