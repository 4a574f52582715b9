import { fireEvent, screen, within } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test("today's finds are counted whatever their types come as, and open their snapshots", async () => {
  const world = createStandin();
  world.cloud.state.snapshots.isGuided = true;
  await world.render('GlintraDeviceIndex', { deviceId: 'cam-1', channelId: '0' });
  await press('AI-powered recognition');
  await screen.findByText('5');
  const find = (type: RegExp) => screen.getByRole('button', { name: type });

  expect(within(find(/^Vehicle/)).getByText('6')).toBeVisible();
  expect(within(find(/^Pet/)).getByText('0')).toBeVisible();
  fireEvent.press(find(/^Person/));
  expect(world.told('cloudPictureAlbum')).toMatchObject([{ deviceId: 'cam-1', querySubType: '["2001"]' }]);
});
