import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../standin/testing';

const week = 'vas.protect.QueryRecordStatisticsByWeek';
const switches = 'vas.protect.DeviceSwitchGet';
const counts = 'vas.protect.QueryAIRecordStatisticsByDay';

test('who asks again for one thing gets all that is missing on the page, and nothing is asked for another page', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { remindsOfStock: false, unguided: [], hasNewRight: false });
  world.cloud.next(week, { offline: true });
  await world.render('QuvoProtectServiceDetail', { deviceId: 'cam-1', channelId: '0' });
  expect(await screen.findAllByText('--')).toHaveLength(2);
  // The way to the other page looks at the switches first.
  world.cloud.next(switches, { asUsual: true });
  for (const path of [switches, counts]) world.cloud.next(path, { offline: true });
  await press('Enhanced AI Detection');
  await press('Try again');

  expect(await screen.findByText('12')).toBeVisible();
  expect(world.asked(week)).toHaveLength(1);
});
