/*
 * Takes vouchers from the password field to the finished plan against a simulated cloud. The
 * helper goes as far as the first OK, which checks the voucher; pressing Activate afterwards
 * redeems it. The passwords name cases that the simulated cloud knows, and some are refused at the
 * check while others pass it and are refused on redeeming.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../../standin/testing';

const consume = 'vas.protect.CardConsume';

/**
 * Without a device id in launch the voucher is redeemed for the account alone, and a camera is
 * chosen later.
 */
async function type(password: string, entry = 'QuvoProtectIndex', launch = {}) {
  const world = createStandin();
  await world.render(entry, launch);
  await press('Voucher');
  fireEvent.changeText(await screen.findByPlaceholderText('Please enter the password'), password);
  await press('OK');
  return world;
}

test.each([
  ['', 'Please enter the password'],
  ['nothing', 'Wrong password'],
  ['USED', 'Password has been used'],
  ['OTHER', 'Gift card does not match account'],
  ['EXPIRED', 'Gift card has expired'],
  ['NOPLAN', 'You have no subscription yet.'],
  ['ODD2', 'Operation Failed'],
])('the password "%s" is answered with "%s"', async (password, words) => {
  await type(password);

  expect((await screen.findAllByText(words)).at(-1)).toBeVisible();
});

// These pass the check and fail only on redeeming. BASIC1 appears twice because the reason depends
// on the camera, and Activate must still be there afterwards.
test.each([
  ['RENEWS', 'Failed. The current device has already had enabled auto-renew'],
  ['FREE1', 'Password has been used'],
  ['ODD1', 'Operation Failed'],
  ['BASIC1', 'Quvo Protect serves only for Quvo products', 'cam-6'],
  ['BASIC1', /^The current plan is not applicable to this device/, 'cam-2'],
])('a voucher that is not redeemed says why: %s, %s', async (password, words, deviceId = '') => {
  await type(password, 'QuvoProtectServiceIntroduce', { deviceId });
  await press('Activate');

  expect(await screen.findByText(words)).toBeVisible();
  expect(screen.getByText('Activate')).toBeVisible();
});

test('a voucher becomes one plan, however often it is pressed', async () => {
  // The dash and the blank are dropped and the Arabic digit becomes a 4, so the cloud is asked
  // about PLUS4.
  const world = await type('PL-US ٤');
  await screen.findByText('Activate');
  fireEvent.press(screen.getByText('Activate'));
  // The second press follows at once, before the first has been answered, and must not send
  // another request.
  fireEvent.press(screen.getByText('Activate'));

  expect(await screen.findByText('Select Camera')).toBeVisible();
  expect(world.asked('CardConsume')).toHaveLength(1);
  expect(world.cloud.state.plans.records.at(-1)).toMatchObject({ level: 'Plus', seats: 4, cameras: [] });
});

test('a voucher whose answer was lost is not called a failure, and leads to the plans', async () => {
  const world = await type('BASIC1');
  // The cloud redeems the voucher and only the reply is lost, which is why exactly one plan exists
  // at the end.
  world.cloud.next(consume, { lost: true });
  await press('Activate');
  expect(await screen.findByText('No answer yet')).toBeVisible();
  await press('My Plan');
  await wait(1000);

  // No camera was given, so the dialog leads to the plans that still wait for one.
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Deactivated');
  expect(world.cloud.state.plans.records.filter(({ orderNo }) => orderNo === 'voucher-BASIC1')).toHaveLength(
    1,
  );
});

test('a voucher for a camera switches AI detection on, also where the host does not say whose camera it is', async () => {
  const world = await type('PLUS4', 'QuvoProtectServiceIntroduce', { deviceId: 'cam-4' });
  await press('Activate');
  expect(await screen.findByText('Operation successful')).toBeVisible();

  expect(world.asked('SetDeviceAbilityBatch')).toMatchObject([{ deviceInfoList: [{ deviceId: 'cam-4' }] }]);
  await wait(1000);
  expect(world.told('cloudStrategyStateChange')).toEqual([{ channels: expect.stringContaining('cam-4') }]);
});
