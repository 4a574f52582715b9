import { screen, within } from '@testing-library/react-native';
import { createStandin } from '../../../../standin/testing';

test('a fault that both lenses of a camera have names them once where they share a name', async () => {
  const world = createStandin();
  const garden = world.cloud.state.protection['cam-2'];
  garden.lenses = garden.lenses.map((lens) => ({ ...lens, channelName: 'Garden' }));
  garden.rounds[0].found!.faults = [{ clarity: 1 }, { clarity: 1 }];
  await world.render('QuvoInspectionHome', { deviceId: 'cam-2', channelId: '0' });

  const fault = await screen.findByRole('button', { name: /Blurry Image/ });
  expect(within(fault).getByText('Garden')).toBeVisible();
  expect(screen.getByText('Abnormality')).toBeVisible();
});
