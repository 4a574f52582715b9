import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../standin/testing';

const camera = { deviceId: 'cam-1', channelId: '0' };
const storage = { name: 'Snapshots Cloud Storage' };

test.each([
  ['refused', { code: 13500 }, 'Failed to set up. Please try again.', false],
  ['lost on its way', { offline: true as const }, 'Network Unavailable', false],
  ['done, and the answer lost', { lost: true as const }, 'Network Unavailable', true],
])('a switch whose change is %s shows what the cloud knows', async (_, answer, told, isOn) => {
  const world = createStandin();
  world.cloud.state.snapshots.switches['cam-1'] = { pictureStorage: 'off' };
  await world.render('GlintraSettings', camera);
  world.cloud.next('vas.glintra.DeviceSwitchSet', answer);
  fireEvent.press(await screen.findByRole('switch', storage));

  expect(await screen.findByText(told)).toBeVisible();
  expect(await screen.findByRole('switch', { ...storage, checked: isOn })).toBeVisible();
  expect(screen.queryAllByRole('checkbox', { disabled: !isOn })).toHaveLength(4);
});

test('snapshots are no longer kept after a question, and nothing is looked for on them', async () => {
  const world = createStandin();
  await world.render('GlintraSettings', camera);
  fireEvent.press(await screen.findByRole('switch', storage));
  await press('OK');

  await waitFor(() => expect(screen.getByRole('checkbox', { name: 'Person' })).toBeDisabled());
  expect(screen.getByRole('switch', storage)).not.toBeChecked();
  expect(screen.getByText('Operation successful')).toBeVisible();
  expect(world.asked('DeviceSwitchSet')).toEqual([
    { ...camera, switchType: 'pictureStorage', switchValue: 'off' },
  ]);
  const views = world.log.filter((entry) => JSON.stringify(entry).includes('vSetting'));
  expect(views).toHaveLength(1);
});

test('a switch that the cloud does not tell of is neither on nor off', async () => {
  const world = createStandin();
  world.cloud.next('vas.glintra.DeviceSwitchGet', { code: 10000, data: { switchList: [] } });
  await world.render('GlintraSettings', camera);

  expect(await screen.findByText('--')).toBeVisible();
  expect(screen.queryByRole('switch')).toBeNull();
});
