import { createStandin } from '../../../standin/testing';
import { htmlPage } from '../../service/htmlPage';
import { periodText } from '../payment/period';
import { fits, foldLenses, seatsText } from './planDevices';
import { cameraCountText, planNameOf, priceUnitOf } from './terms';

const day = 86_400;

test('plans are named by their length', () => {
  createStandin().load('protect');

  expect([0, day, 31 * day, 365 * day, 372 * day].map(planNameOf)).toEqual([
    '',
    '1 Days Plan',
    'Monthly Plan',
    '365 Days Plan',
    'Yearly Plan',
  ]);
  expect([62, 372, 365].map((days) => periodText(days * day))).toEqual(['2 Months', '1 Year', '365 Days']);
  expect([priceUnitOf(744 * day), priceUnitOf(day)]).toEqual(['yr', 'mo']);
  expect([1, 4].map(cameraCountText)).toEqual(['per camera', 'for 4 cameras']);
});

test('the lenses of a camera stand together, and need a seat each', () => {
  const lens = (channelId: string) => ({ deviceId: 'a', channelId, isMultiCamera: 'true' });
  const single = { deviceId: 'b', channelId: '1' };
  const [camera, other] = foldLenses([lens('1'), single, lens('2'), lens('3')]);

  expect(camera).toMatchObject({ channelId: '0', multiViewChannelList: [lens('1'), lens('2'), lens('3')] });
  expect(other).toBe(single);
  expect([2, 3].map((seats) => fits(camera, { seats }))).toEqual([false, true]);
  expect(fits(single, { seats: 1, ownPlatformOnly: true })).toBe(false);
  expect(seatsText({ bindDeviceNum: 1, allowDeviceNum: 4, virtualCamera: 6 })).toBe('6/6');
});

test.each([
  ['800px', '375'],
  ['320', '320'],
  ['100%', '100%'],
])('a video as wide as %s is shown at %s', (width, shown) => {
  expect(htmlPage(`<video width="${width}" src="a.mp4">`, 375)).toContain(
    `<video width="${shown}" src="a.mp4">`,
  );
});
