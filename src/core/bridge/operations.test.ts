import { createStandin } from '../../../standin/testing';
import { host } from './operations';

test('a host that hears of changed plans hears of them before the module is gone', async () => {
  const world = createStandin();
  world.load('protect');
  host.cloudStrategyStateChange([{ deviceId: 'cam-1' }]);
  host.exitTqContainer();

  expect(world.log).toMatchObject([
    { link: 'quvo://noticeNative/cloudStrategyStateChange' },
    { link: 'quvo://common/exitTqContainer' },
  ]);
});

test('keys that cannot be read are quoted nowhere', async () => {
  const world = createStandin();
  world.load('protect');
  world.host.next('quvo://media/cloudSpacePassword', { success: true, result: 'key-of-cam-1' });

  await expect(host.getDevicesPwd([])).rejects.not.toThrow('key-of-cam-1');
});
