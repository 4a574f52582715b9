import { screen, waitFor } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { createStandin, press, wait } from '../../../../standin/testing';

test.each([
  ['QuvoProtectStrategyDetail', { strategyId: 7001 }, 'Yearly Plan'],
  ['QuvoProtectServiceDetail', { deviceId: 'cam-1', channelId: '1' }, 'Enhanced AI Detection'],
])('on %s %j, a press on "%s" shows at once that it counts', async (entry, params, card) => {
  const world = createStandin();
  await world.render(entry, params);
  await screen.findByText(card);
  await wait(1000);
  const signs = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length;
  expect(signs()).toBe(0);
  world.cloud.next('*', { asUsual: true, delay: 3000 });
  await press(card);
  expect(signs()).toBe(1);

  await wait(3000);
  expect(signs()).toBe(0);
});

test('a plan leads to its payment details for as long as it renews', async () => {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7001 });
  expect(await screen.findByLabelText('My Payment info')).toBeVisible();
  world.cloud.state.plans.records.find(({ id }) => id === 7001)!.renews = false;
  world.comeBack();

  await waitFor(() => expect(screen.queryByLabelText('My Payment info')).toBeNull());
});
