import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

const warning = /cellular data/;
const ask = 'vas.protect.DeviceStrategyList';

test.each([
  ['pays for mobile data', { code: 10000, data: { fourBall: true } }],
  ['may pay for mobile data, for all one knows', { code: 10500 }],
])('the owner of a camera that %s is warned before it sends its recordings', async (_, answer) => {
  const world = createStandin();
  world.cloud.state.protection['cam-1'].keepsRecordings = 'off';
  await world.render('QuvoProtectSetting', { deviceId: 'cam-1', channelId: '0' });
  const storage = await screen.findByRole('switch', { name: 'Cloud Storage' });
  world.cloud.next(ask, answer);

  fireEvent.press(storage);
  expect(await screen.findByText(warning)).toBeVisible();
  expect(world.asked('VasSwitchSet')).toEqual([]);
  await press('OK');

  await waitFor(() => expect(world.cloud.state.protection['cam-1'].keepsRecordings).toBe('on'));
  expect(await screen.findByText('Operation successful')).toBeVisible();
});

test.each(['Cloud Storage', 'Live View Permission'])('%s ends only after a yes', async (name) => {
  const world = createStandin();
  world.cloud.state.protection['cam-1'].inspection!.authStatus = 'on';
  await world.render('QuvoProtectSetting', { deviceId: 'cam-1', channelId: '0' });
  fireEvent.press(await screen.findByRole('switch', { name }));
  await press('Cancel');

  expect(await screen.findByRole('switch', { name })).toBeChecked();
  expect([...world.asked('VasSwitchSet'), ...world.asked('SetDevSwitch')]).toEqual([]);
});
