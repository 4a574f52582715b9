import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

const shop = 'QuvoProtectGoods';
const twoLenses = { deviceId: 'cam-2', channelId: '1', velkaroPaasFlag: true };

test('who has read what the levels give buys the one that they chose', async () => {
  const world = createStandin();
  await world.render(shop, twoLenses);
  await press('View benefits');
  fireEvent.press(await screen.findByRole('tab', { name: 'Plus' }));

  expect(await screen.findByText('$4.99/mo, per camera')).toBeVisible();
  // The smallest level is for one lens alone.
  expect(screen.queryByRole('tab', { name: 'Lite' })).toBeNull();
  await press('Security report');
  await press('OK');
  await waitFor(() => expect(screen.queryByText('OK')).toBeNull());
  await press('Select');
  expect(await screen.findByRole('tab', { name: 'Plus', selected: true })).toBeVisible();
  expect(screen.getByText('Subscription Plan')).toBeVisible();
});

test('where nothing may be sold, levels can be read about alone', async () => {
  const world = createStandin();
  world.phone.country = 'RU';
  await world.render(shop);
  await press('View benefits');

  await waitFor(() => expect(screen.getByRole('button', { name: 'Select' })).toBeDisabled());
});

test.each([
  // The phone has kept a price of this one.
  ['', 'Starting at $7.77/Day', 'GetCheapGoods', {}],
  ['View benefits', '$7.77/mo, per camera', 'GetCountryRights', { rightsList: [{ level: 'Basic' }] }],
])('who comes back to a page reads what is asked by now: %s %s', async (way, price, question, answer) => {
  const world = createStandin();
  await world.render(way ? shop : 'GlintraAccountIndex', { tablabelIndex: 'using' });
  if (way) await press(way);
  await screen.findAllByText(/^(Starting at )?\$\d/);
  const offer = { level: 'Basic', symbol: '$', salePrice: 7.77, channelNum: 1, serviceTime: 2_678_400 };
  world.cloud.next(`goods.info.${question}`, { code: 10000, data: { ...answer, cheapList: [offer] } });
  world.comeBack();

  expect(await screen.findByText(price)).toBeVisible();
});
