import { createStandin, press, type Standin } from '../../../standin/testing';

/**
 * Returning an empty list drops every entry that isn't a bridge call, while order is kept.
 */
const asked = ({ log }: Standin) => log.flatMap((entry) => (entry.kind === 'bridge' ? entry.link : []));

test('About asks the host in its order and shows its first screen', async () => {
  const world = createStandin();
  const screen = await world.render('aboutList');

  expect(await screen.findByText('Quvo Life')).toBeVisible();
  expect(asked(world).slice(0, 4)).toEqual([
    'quvo://common/dismissLoading',
    'quvo://common/getApplicationInfo',
    'quvo://common/getOauthInfo',
    'quvo://common/getUserInfo',
  ]);
});

test('the mainland edition asks at its own links', async () => {
  const world = createStandin();
  world.phone.mainland = true;
  const screen = await world.render('aboutList');

  await screen.findByText('Quvo Life');
  // Only `getApplicationInfo` keeps the `quvo` scheme here, and `getOauthInfo` isn't among the
  // first three calls.
  expect(asked(world).slice(0, 3)).toEqual([
    'qz://common/dismissLoading',
    'quvo://common/getApplicationInfo',
    'qz://common/getUserInfo',
  ]);
});

test('a host that refuses what the module needs gets a second chance', async () => {
  const world = createStandin();
  world.host.next('quvo://common/getOauthInfo', { success: false });
  const screen = await world.render('aboutList');

  await press(/try again/i);

  expect(await screen.findByText('Quvo Life')).toBeVisible();
});

test('the module opens without what it can do without', async () => {
  const world = createStandin();
  // Nothing is pressed in this test, so the start has to get past both refusals by itself.
  world.host.next('quvo://common/getApplicationInfo', { success: false });
  world.host.next('quvo://common/getUserInfo', { success: false });
  const screen = await world.render('aboutList');

  expect(await screen.findByText('Quvo Life')).toBeVisible();
});
