/*
 * Drives the protection settings screen against a simulated cloud and checks when the live view
 * permission may turn on. A test queues an answer for one cloud path, presses the switch, types a
 * password if the dialog asks for one, and then compares the screen with what the cloud has
 * stored. Answers must be queued before the action that sets off their request. A screen that
 * merely looks right is not enough, because a grant could have reached the cloud unseen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, type Standin, wait } from '../../../../standin/testing';
import { encryptText } from '../../../core/cloud/encryptText';
import { navigation } from '../../../core/shell/navigation';

const permission = 'Live View Permission';
/**
 * Three requests can follow a press of the switch, in this order: whether a password guards the
 * picture, whether the typed one is right, and the grant itself. An answer queued for one of them
 * decides at which step the press ends.
 */
const question = 'vas.inspection.GetDeviceEncryptMode';
const check = 'vas.inspection.SecretKeyVerify';
const grant = 'vas.inspection.SetDevSwitch';
const secret = 'tulips';

/**
 * Code 10000 only says that the request was handled. The data may still hold a no, as in the row
 * below whose result is "fail".
 */
const done = (data: object) => ({ code: 10000, data });
const refused = { code: 10500 };
const offline = { offline: true } as const;

/**
 * Without a value for checked the switch is found in either state. The search waits, so it also
 * serves to wait for the page to load.
 */
const switchOf = (name: string, checked?: boolean) => screen.findByRole('switch', { name, checked });
/**
 * This is the cloud's live record and not a copy: tests read it to see what was granted, and write
 * to it to play a change made elsewhere.
 */
const gardenOf = ({ cloud }: Standin) => cloud.state.protection['cam-2'];

/**
 * The switch has been pressed by the time this returns, so callers can prepare answers for the
 * password check and the grant, but not for the question that comes first.
 */
async function openSettings() {
  const world = createStandin();
  await world.render('QuvoProtectSetting', { deviceId: 'cam-2', channelId: '0' });
  fireEvent.press(await switchOf(permission));
  return world;
}

async function type(password: string) {
  fireEvent.changeText(await screen.findByPlaceholderText('Password'), password);
  await press('OK');
}

/**
 * Looks at the screen and at the cloud's record, since either could be off while the other is on.
 */
async function isStillOff(world: Standin) {
  await switchOf(permission, false);
  expect(gardenOf(world).inspection?.authStatus).toBe('off');
}

// Each row names the request that fails, its answer, the words shown, and the password to type. A
// row without a password ends before the dialog is reached.
test.each([
  ['the question about it is refused', question, refused, 'Authorization failed', undefined],
  ['the question about it is lost', question, offline, 'Network Unavailable', undefined],
  ['the password is wrong', '', refused, 'Wrong password', 'roses'],
  ['the camera is offline', check, done({ valid: false, code: 'DeviceOffline' }), 'Device Offline', secret],
  ['nobody says whether the password is right', check, offline, 'Network Unavailable', secret],
  ['the permission is refused', grant, refused, 'Authorization failed', secret],
  [
    'the permission is refused in a reply of success',
    grant,
    done({ result: 'fail' }),
    'Authorization failed',
    secret,
  ],
])('nobody looks at the live picture when %s', async (_, path, answer, told, password) => {
  const world = createStandin();
  await world.render('QuvoProtectSetting', { deviceId: 'cam-2', channelId: '0' });
  world.cloud.next(path, answer);
  fireEvent.press(await switchOf(permission));
  if (password) await type(password);

  expect(await screen.findByRole('alert')).toHaveTextContent(told);
  // Some failures leave the dialog open for another try. Cancelling it must not grant anything
  // either.
  if (screen.queryByPlaceholderText('Password')) await press('Cancel');
  await isStillOff(world);
});

test('who asks what the live picture is needed for reads that three checks do without', async () => {
  await createStandin().render('QuvoProtectSetting', { deviceId: 'cam-1', channelId: '0' });
  await press('Why need access to live view?');

  expect(await screen.findAllByLabelText('Yes')).toHaveLength(11 + 3);
});

test('a permission that may have been given is not shown as withheld', async () => {
  const world = createStandin();
  await world.render('QuvoProtectSetting', { deviceId: 'cam-1', channelId: '0' });
  const control = await switchOf(permission);
  // The cloud carries out a lost request and only its reply goes missing, so the permission may
  // well be on.
  world.cloud.next(grant, { lost: true });
  // Queued once the switch is on screen, so the first reading of the switches is over and the
  // refusal meets the one after the grant. With neither answer known, the switch has to disappear
  // instead of showing off.
  world.cloud.next('vas.protect.DeviceSwitchGet', refused);
  fireEvent.press(control);

  await waitFor(() => expect(screen.queryByRole('switch', { name: permission })).toBeNull());
});

test('who has gone elsewhere before the password is asked for is not asked, and has granted nothing', async () => {
  const world = createStandin();
  await world.render('QuvoProtectSetting', { deviceId: 'cam-2', channelId: '0' });
  // The usual answer comes 300 ms late, which leaves time to open another page. By then
  // isStillThere is false, and mayGrantLiveView ends without opening the dialog.
  world.cloud.next(question, { asUsual: true, delay: 300 });
  fireEvent.press(await switchOf(permission));
  await press('Dovadu Vovivo Vured Option');
  await wait(600);
  expect(screen.queryByPlaceholderText('Password')).toBeNull();
  pressBack();

  await isStillOff(world);
});

test('who gives up while the password is checked has granted nothing', async () => {
  const world = await openSettings();
  // The password is right, but going back happens within these 50 ms. The wait of 200 ms outlasts
  // the answer, so a grant sent after it would be noticed.
  world.cloud.next(check, { ...done({ valid: true }), delay: 50 });
  await type(secret);
  pressBack();
  await wait(200);

  await isStillOff(world);
  expect(world.asked('SetDevSwitch')).toEqual([]);
});

test('a password that was set on another phone is asked for here', async () => {
  const world = createStandin();
  await world.render('QuvoProtectSetting', { deviceId: 'cam-1', channelId: '0' });
  await switchOf(permission);
  // Set after the page has loaded. The dialog can appear only because mayGrantLiveView asks the
  // cloud again at each press.
  world.cloud.state.protection['cam-1'].password = secret;
  fireEvent.press(await switchOf(permission));
  await type(secret);

  await switchOf(permission, true);
});

test('a permission that was withdrawn elsewhere does not come back with the inspections', async () => {
  const world = createStandin();
  gardenOf(world).inspection!.authStatus = 'on';
  await world.render('QuvoProtectSetting', { deviceId: 'cam-2', channelId: '0' });
  const inspections = await switchOf('Dovadu Vovivo Vured');
  // The page has loaded the permission as on and is not told of this change. Switching inspections
  // off and on again must not write that outdated value back.
  gardenOf(world).inspection!.authStatus = 'off';

  fireEvent.press(inspections);
  await waitFor(() => expect(gardenOf(world).inspection?.inspectSwitch).toBe('off'));
  await switchOf('Dovadu Vovivo Vured', false);
  await wait(500);
  fireEvent.press(await switchOf('Dovadu Vovivo Vured'));
  await waitFor(() => expect(gardenOf(world).inspection?.inspectSwitch).toBe('on'));

  await isStillOff(world);
});

test('passwords and the keys to pictures leave the phone only where they are checked or used', async () => {
  const world = await openSettings();
  const { fetch } = globalThis;
  const sent: string[] = [];
  globalThis.fetch = (url, init) => {
    // The password check is the one request that may carry the password, so it alone is left out
    // of the record.
    if (!String(url).includes('SecretKeyVerify')) sent.push(`${url} ${init?.body}`);
    return fetch(url, init);
  };
  // The first check fails on purpose: it makes the app send an error report, which is one way a
  // password could slip out. The second press of OK then succeeds with the password still in the
  // field.
  world.cloud.next(check, refused);
  await type(secret);
  await waitFor(() => expect(world.asked('ErrorLogReport')).toHaveLength(1));
  await wait(500);
  await press('OK');
  await switchOf(permission, true);

  // Opening a report brings the camera's picture key into use, so that the search below covers it
  // as well.
  world.close(world.containers[0].id);
  await world.render('QuvoInspectionHome', { deviceId: 'cam-2', channelId: '0' });
  fireEvent.press(await screen.findByLabelText('Report'));
  fireEvent.press((await screen.findAllByText('07:00'))[0]);
  await screen.findByText(/^Report of/);

  const kept = [
    ...world.storage.values(),
    JSON.stringify(navigation.getRootState()),
    JSON.stringify(world.log),
  ];
  // The password is looked for as typed and as encrypted for this camera, since the encrypted form
  // must not be left behind either.
  for (const hidden of [secret, encryptText(secret, 'cam-2'), 'key-of-cam-2']) {
    expect([...sent, ...kept].filter((text) => text.includes(hidden))).toEqual([]);
  }
});
