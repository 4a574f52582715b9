import { NativeModules } from 'react-native';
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

test.each([
  ['gotoShop', () => host.gotoShop({ from: 'plans' }), 'quvo://go/home?index=2&from=plans'],
  [
    'gotoDeviceAtHome',
    () => host.gotoDeviceAtHome({ deviceId: 'cam-1' }),
    'quvo://common/APPGoHome?deviceId=cam-1',
  ],
  [
    'openVideoPage',
    () => host.openVideoPage({ id: 1 }),
    'quvo://common/openNativeContainer?url=%2Fvideo%2FhorizonalVideoVC&param={"id":1}',
  ],
  ['openDeviceLabel', () => host.openDeviceLabel({ deviceId: 'd' }), 'qz://iot/openDeviceLabel?deviceId=d'],
])('%s', (_, ask, request) => {
  const world = createStandin();
  world.load('protect');
  const posted = jest.spyOn(NativeModules.ZARevariZozovo, 'postNative');
  ask();

  expect(posted).toHaveBeenCalledWith(request);
});
