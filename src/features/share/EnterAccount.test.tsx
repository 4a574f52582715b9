import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../standin/testing';

async function open(country = 'GB') {
  const world = createStandin();
  world.phone.country = country;
  await world.render('ShareList', { deviceId: 'cam-1' });
  await screen.findByText('anna@standin.test');
  fireEvent.press(screen.getByLabelText('Share Device'));
  await screen.findByText('Next');
  return world;
}

test.each([
  ['not an address', 'Invalid email address'],
  ['sam@standin.test', 'Cannot share to yourself'],
  ['nobody@standin.test', 'User not found'],
  ['anna@standin.test', 'Already shared'],
  ['closed@standin.test', 'This account is being closed and cannot take part in shares.'],
])('who enters %s reads "%s" and can try another', async (account, told) => {
  await open();
  fireEvent.changeText(screen.getByPlaceholderText('Email'), account);
  await press('Next');

  expect(await screen.findByText(told)).toBeVisible();
  expect(screen.getByPlaceholderText('Email').props.value).toBe(account.startsWith('sam') ? '' : account);
});

test('what the cloud wants to be read stands in a dialog', async () => {
  await open();
  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'child@standin.test');
  await press('Next');

  expect(await screen.findByText('Ask the parents of this account to accept shares first.')).toBeVisible();
  await press('I will ask');
  expect(await screen.findByPlaceholderText('Email')).toBeVisible();
});

test('without a network the account stays to be tried again', async () => {
  const world = await open();
  world.cloud.next('*', { offline: true });
  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'chris@standin.test');
  await press('Next');

  expect(await screen.findByText('Network error. Please try again later.')).toBeVisible();
  expect(screen.getByPlaceholderText('Email').props.value).toBe('chris@standin.test');
});

test('who goes back while the account is looked up is not called away again', async () => {
  const world = await open();
  const answer = { code: 10000, data: { userId: '700204' } };
  world.cloud.next('v1/user.info.GetUserInfoByAccount', { delay: 300, ...answer });
  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'chris@standin.test');
  await press('Next');
  fireEvent.press(screen.getAllByTestId('goBackButton').at(-1)!);
  await wait(800);

  expect(screen.getByText('Share by QR Code')).toBeVisible();
  expect(screen.queryByText('Select all')).toBeNull();
});

test('in Vietnam an account is a phone number, there or in a country nearby, or an address all the same', async () => {
  await open('VN');
  expect(screen.getByText('+84')).toBeVisible();

  await press('Việt Nam');
  await press('ราชอาณาจักรไทย');
  expect(await screen.findByText('+66')).toBeVisible();

  fireEvent.changeText(screen.getByPlaceholderText('Phone number'), '+0912345678');
  fireEvent.press(screen.getByText('Share by e-mail'));
  expect(screen.getByPlaceholderText('Email').props.value).toBe('0912345678');
  await press('Next');
  expect(await screen.findByText('Invalid email address')).toBeVisible();

  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'chris@standin.test');
  await press('Next');
  expect(await screen.findByText('Live view')).toBeVisible();
});

test('a number that was copied with its country is looked for there', async () => {
  await open('KH');
  fireEvent.changeText(screen.getByPlaceholderText('Phone number'), '\u202A+84 (0)91 234 5678\u202C');
  expect(screen.getByText('+84')).toBeVisible();
  expect(screen.getByPlaceholderText('Phone number')).toHaveDisplayValue('0912345678');
  await press('Next');

  expect(await screen.findByText('Select all')).toBeVisible();
});
