import { createStandin } from '../../../standin/testing';
import { cameraCountText, fits, foldLenses, seatsText } from './cameras';

test('the lenses of a camera stand together, and need a seat each', () => {
  createStandin().load('protect');
  const lens = (channelId: string) => ({ deviceId: 'a', channelId, isMultiCamera: 'true' });
  const single = { deviceId: 'b', channelId: '1', isMultiCamera: 'false' };
  const [camera, other] = foldLenses([lens('1'), single, lens('2'), lens('3')]);

  expect(camera).toMatchObject({ channelId: '0', multiViewChannelList: [lens('1'), lens('2'), lens('3')] });
  expect(other).toBe(single);
  expect([2, 3].map((seats) => fits(camera, { seats }))).toEqual([false, true]);
  expect(fits(single, { seats: 1, ownPlatformOnly: true })).toBe(false);
  expect(seatsText({ bindDeviceNum: 1, allowDeviceNum: 4, virtualCamera: 6 })).toBe('6/6');
});

test('a price says how many cameras it is for', () => {
  createStandin().load('protect');

  expect([1, 4].map(cameraCountText)).toEqual(['per camera', 'for 4 cameras']);
});

test.each([
  ['can be served', { hasAbility: true }, true],
  ['has a plan', { strategyFlag: true }, true],
  ['has one that renews itself', { hasAbility: true, strategyFlag: true, renewFlag: true }, false],
  ['is not known to be fit', {}, false],
])('of the cameras for snapshots, one that %s', (_, flags, isOpen) => {
  createStandin().load('glintra');

  expect(fits({ deviceId: 'a', ...flags }, { seats: 1 })).toBe(isOpen);
});
