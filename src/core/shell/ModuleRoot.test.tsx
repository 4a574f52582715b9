import { createStandin } from '../../../standin/testing';

test('About asks the host in its order and shows its first screen', async () => {
  const world = createStandin();
  const screen = await world.render('aboutList');

  expect(await screen.findByText('Quvo Life')).toBeVisible();
  expect(world.log.flatMap((entry) => (entry.kind === 'bridge' ? entry.link : []))).toEqual([
    'quvo://common/dismissLoading',
    'quvo://common/getApplicationInfo',
    'quvo://common/getOauthInfo',
    'quvo://common/getUserInfo',
  ]);
});
