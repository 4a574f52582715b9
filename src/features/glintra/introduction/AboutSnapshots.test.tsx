import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('who reads about snapshots for a camera that can have none is sold nothing', async () => {
  const world = createStandin();
  await world.render('GlintraIntroduction', { deviceId: 'cam-6', channelId: '0' });
  await press('Subscribe');

  expect(await screen.findByText('Service not supported')).toBeVisible();
  await press('OK');
  expect(screen.getByRole('button', { name: 'Subscribe' })).toBeVisible();
});
