/*
 * Calls some of the host links and checks the exact address that each one posts to the native
 * side.
 */
import { NativeModules } from 'react-native';
import { createStandin } from '../../standin/testing';
import { hostLinks } from './hostLinks';

// The shop's index of 2 comes from the link itself and `from` from the caller. In a container
// request the url is percent-encoded while the param stays plain JSON.
test.each([
  ['gotoShop', () => hostLinks.gotoShop({ from: 'plans' }), 'quvo://go/home?index=2&from=plans'],
  [
    'gotoDeviceAtHome',
    () => hostLinks.gotoDeviceAtHome({ deviceId: 'cam-1' }),
    'quvo://common/APPGoHome?deviceId=cam-1',
  ],
  [
    'openVideoPage',
    () => hostLinks.openVideoPage({ id: 1 }),
    'quvo://common/openNativeContainer?url=%2Fvideo%2FhorizonalVideoVC&param={"id":1}',
  ],
  [
    'openDeviceLabel',
    () => hostLinks.openDeviceLabel({ deviceId: 'd' }),
    'qz://iot/openDeviceLabel?deviceId=d',
  ],
])('%s', (_, ask, request) => {
  const world = createStandin();
  world.load('protect');
  const posted = jest.spyOn(NativeModules.ZARevariZozovo, 'postNative');
  ask();

  expect(posted).toHaveBeenCalledWith(request);
});
