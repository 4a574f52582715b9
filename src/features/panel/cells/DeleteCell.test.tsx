/*
 * Checks that removing a device closes the panel and takes it off the host's list only once it has
 * really left the account. The tests play an owner and a guest, and let the cloud refuse, lose the
 * request or lose its answer, since each of these must end differently.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { CloudAnswer } from '../../../../standin/cloud/cloud';
import { createStandin, press, type Standin, wait } from '../../../../standin/testing';

/**
 * Reads the host's own list, which changes when the panel reports the removal, not when the cloud
 * agrees.
 */
const isListed = ({ host }: Standin, id: string) =>
  host.memory.devices.some(({ deviceId }) => deviceId === id);

test.each([
  ['an owner', 'lamp-1', 'Delete', 'iot.manager.UnbindDevice'],
  ['a guest', 'ann-lamp', 'Remove', 'iot.share.DeleteShareDevice'],
])('%s is rid of the lamp, and the host knows it, once the cloud agrees', async (_, did, label, path) => {
  const world = createStandin();
  // A guest's removal needs the user id from the host, so one failed answer about the user must
  // not spoil it.
  world.host.next('quvo://common/getUserInfo', { success: false });
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did, pid: 'lamp' });
  world.cloud.next(path, { code: 13005, desc: 'Not now.' });
  // The first press opens the question, the second confirms it: both buttons bear the same label.
  await press(label);
  await press(label);
  expect(await screen.findByText('Not now.')).toBeVisible();
  expect(isListed(world, did)).toBe(true);

  await wait(800);
  await press(label);
  await press(label);
  await waitFor(() => expect(world.containers).toEqual([]));
  expect(isListed(world, did)).toBe(false);
});

test('a guest whose access was taken back reads so at a press, and can remove the lamp', async () => {
  const world = createStandin();
  await world.render('iottemplate', { cid: 'lamp-panel', did: 'ann-lamp', pid: 'lamp' });
  const light = await screen.findByRole('switch', { name: 'Light', disabled: false });
  // Access ends while the panel is open, so it still shows a switch that can be pressed.
  world.cloud.state.shares.given = [];
  fireEvent.press(light);
  expect(await screen.findByText('This device is no longer in your account.')).toBeVisible();

  await press('Settings');
  await press('Remove');
  // The cloud has no share left to delete, and its refusal counts as success.
  await press('Remove');
  await waitFor(() => expect(world.containers).toEqual([]));
  expect(isListed(world, 'ann-lamp')).toBe(false);
});

test('a lamp is gone where only the answer was lost, and stays where nothing arrived', async () => {
  const world = createStandin();
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  const remove = async (answer: CloudAnswer) => {
    world.cloud.next('iot.manager.UnbindDevice', answer);
    await press('Delete');
    await press('Delete');
  };
  // The request never arrived. Reading the device again still finds it, so the error is shown and
  // the panel stays.
  await remove({ offline: true });
  expect(await screen.findByText('Network error.')).toBeVisible();
  expect(isListed(world, 'lamp-1')).toBe(true);

  await wait(800);
  // Here the cloud did remove it. The same second reading finds it gone, and the panel closes as
  // after a plain success.
  await remove({ lost: true });
  await waitFor(() => expect(world.containers).toEqual([]));
  expect(isListed(world, 'lamp-1')).toBe(false);
});
