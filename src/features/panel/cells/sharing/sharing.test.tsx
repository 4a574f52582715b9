import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin, take, takeAction } from '../../../../../standin/testing';

/** Six people have access to the reading lamp, and nobody to the sampler. */
async function openUsers(did: 'lamp-1' | 'sampler-1', prepare?: (world: Standin) => void) {
  const world = createStandin();
  prepare?.(world);
  const lamp = { cid: 'lamp-panel', pid: 'lamp', did };
  const sampler = { cid: 'sampler', pid: 'sampler', did };
  await world.render('iottemplate-setting', did === 'lamp-1' ? lamp : sampler);
  await press('Share the lamp');
  return world;
}

const usersOf = ({ cloud }: Standin, id: string) =>
  cloud.state.shares.given.filter(({ deviceId }) => deviceId === id);

async function enter(account: string) {
  await press('Add a user');
  fireEvent.changeText(await screen.findByPlaceholderText(/e-mail address/i), account);
  await press('Next');
}

test.each([
  ['anna@standin.test', 'Delete', 'iot.share.DeleteShareDevice'],
  ['ben@standin.test', 'Take back', 'share.device.CancelUserSharedDeviceInvitation'],
  ['new@standin.test', 'Take back', 'iot.share.UserInviteCancel'],
])('access of %s can be taken back, though the list is not read again', async (account, button, path) => {
  const world = await openUsers('lamp-1');
  const remove = async () => {
    takeAction(await screen.findByText(account), 'Delete');
    await press(button);
  };
  world.cloud.next(path, { code: 10500, desc: 'Not now' });
  await remove();
  expect(await screen.findByText('Not now')).toBeVisible();
  expect(usersOf(world, 'lamp-1')).toHaveLength(6);

  world.cloud.next(path, { asUsual: true });
  world.cloud.next('*', { offline: true });
  await remove();
  expect(await screen.findByText('Deleted')).toBeVisible();
  await waitFor(() => expect(screen.queryByText(account)).toBeNull());
  expect(usersOf(world, 'lamp-1')).toHaveLength(5);
  await press('Add a user');
  expect(await screen.findByPlaceholderText('E-mail address')).toBeVisible();
});

test('a seventh user is one too many', async () => {
  await openUsers('lamp-1');
  await screen.findByText('anna@standin.test');
  await press('Add a user');

  expect(await screen.findByText('The lamp can be shared with 6 users at most')).toBeVisible();
  expect(screen.queryByText('Next')).toBeNull();
});

test.each<[string, string[], string, string?]>([
  ['grandma@standin.test', [], 'waiting'],
  ['0912345678', [], 'waiting', '\u202A٠٩١ ٢٣٤-٥٦٧٨\u202C'],
  ["o'neil+home@standin.test", ['Next'], 'unregistered', " o'neil+home@standin.test\u2069 "],
])(
  '%s is invited with all rights, also when the answer gets lost',
  async (account, presses, accountStatus, typed = account) => {
    const world = await openUsers('sampler-1', ({ phone, host }) => {
      phone.country = 'VN';
      host.next('quvo://common/getUserInfo', { success: false });
    });
    await enter(typed);
    await take(presses);
    await screen.findByRole('heading', { name: 'Permissions' });
    world.cloud.next('*', { offline: true });
    await press('Save');
    expect(await screen.findByText('Network error.')).toBeVisible();
    expect(usersOf(world, 'sampler-1')).toEqual([]);

    world.cloud.next('*', { lost: true });
    await press('Save');

    expect(await screen.findByText('Invited')).toBeVisible();
    expect(await screen.findByText(account)).toBeVisible();
    expect(usersOf(world, 'sampler-1')).toMatchObject([
      { account, accountStatus, functions: 'control,message' },
    ]);
  },
);

test.each([
  ['sam@standin.test', 'The lamp is in your own account already'],
  ['anna', 'Enter a valid e-mail address'],
  ['an na@standin.test', 'Enter a valid e-mail address'],
  ['grand&ma@standin.test', 'Enter a valid e-mail address'],
  ['0999', 'There is no such user'],
  ['+84 999', 'There is no such user'],
  ['+66 0912345678', 'Enter a valid e-mail address'],
])('the owner reads why the lamp can not be shared with "%s"', async (account, why) => {
  await openUsers('sampler-1', ({ phone }) => Object.assign(phone, { country: 'VN' }));
  await enter(account);

  expect(await screen.findByText(why)).toBeVisible();
  expect(screen.queryByText('Permissions')).toBeNull();
});

test('a list that did not load says so, and nobody can be added to it', async () => {
  await openUsers('lamp-1', ({ cloud }) =>
    cloud.next('iot.share.GetShareDevice', { code: 10500, desc: 'Not now' }),
  );
  expect(await screen.findByText('Not now')).toBeVisible();
  expect(screen.getByLabelText('Add a user')).toBeDisabled();
  await press('Not now');

  expect(await screen.findByText('anna@standin.test')).toBeVisible();
});

/** These rows tell something, and lead nowhere. */
async function onlyTell(...rows: string[]) {
  for (const row of rows) {
    expect((await screen.findAllByText(row)).at(-1)).toBeVisible();
    expect(screen.queryByRole('button', { name: new RegExp(`^${row}`) })).toBeNull();
  }
}

test('a guest can neither reset, move nor rename what somebody shares, nor renew its firmware', async () => {
  await createStandin().render('iottemplate-setting', { cid: 'sampler', did: 'ann-lamp', pid: 'lamp' });
  await onlyTell('Reset', 'Wi-Fi', 'Network by the app');
  fireEvent.press(screen.getAllByText('Terrace light').at(-1)!);
  await onlyTell('Name', 'Firmware');
});

test('a guest sees who shares the lamp, and what of it', async () => {
  const world = createStandin();
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did: 'ann-lamp', pid: 'lamp' });
  await press('What is shared with you');

  expect(await screen.findByText('Device')).toBeVisible();
  expect(screen.getAllByText('Shared by Anna').at(-1)).toBeVisible();
  expect(screen.getByText('Messages')).toBeVisible();
});

test('a guest of a camera that tells of itself sees who shares it, and how full its card is', async () => {
  const world = createStandin();
  const { given } = world.cloud.state.shares;
  const anna = world.devices.find('ann-lamp')!.owner;
  Object.assign(world.devices.find('pan-1')!, { owner: anna });
  Object.assign(given.find(({ deviceId }) => deviceId === 'ann-lamp')!, { deviceId: 'pan-1' });
  await world.render('iottemplate', { cid: 'pan-tilt-camera', did: 'pan-1', pid: 'pan-tilt-camera' });

  expect(await screen.findByText('Shared by Anna')).toBeVisible();
  await press('Settings');
  expect(await screen.findByText('11.50G/29.12G')).toBeVisible();
  await onlyTell('Memory card');
});
