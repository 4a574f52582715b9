/*
 * Checks that a camera with two lenses of the same name shows that name once beside a fault,
 * whether one lens or both have it.
 */
import { screen, within } from '@testing-library/react-native';
import { createStandin } from '../../../../standin/testing';

// The position in the list is the lens: an empty object leaves the first lens without a fault.
test.each<[string, Record<string, number>[]]>([
  ['both lenses', [{ clarity: 1 }, { clarity: 1 }]],
  ['one lens', [{}, { clarity: 1 }]],
])('a fault of %s is named once where both share a name', async (_, faults) => {
  const world = createStandin();
  const garden = world.cloud.state.protection['cam-2'];
  garden.lenses = garden.lenses.map((lens) => ({ ...lens, channelName: 'Garden' }));
  garden.rounds[0].found!.faults = faults;
  await world.render('QuvoInspectionHome', { deviceId: 'cam-2', channelId: '0' });

  const fault = await screen.findByRole('button', { name: /Blurry Image/ });
  expect(within(fault).getByText('Garden')).toBeVisible();
  expect(screen.getByText('Abnormality')).toBeVisible();
});
