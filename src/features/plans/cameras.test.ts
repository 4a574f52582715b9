import { createStandin } from '../../../standin/testing';
import { foldLenses, seatsFor, seatsText } from './cameras';
import { offerText } from './shop/priceText';

test('the lenses of a camera stand together, and need a seat each', () => {
  createStandin().load('protect');
  const lens = (channelId: string) => ({ deviceId: 'a', channelId, isMultiCamera: 'true' });
  const single = { deviceId: 'b', channelId: '1', isMultiCamera: 'false' };
  const [camera, other] = foldLenses([lens('1'), single, lens('2'), lens('3')]);

  expect(camera).toMatchObject({ channelId: '0', multiViewChannelList: [lens('1'), lens('2'), lens('3')] });
  expect(other).toBe(single);
  expect([camera, other].map((each) => seatsFor([each]))).toEqual([3, 1]);
  expect(seatsText({ bindDeviceNum: 1, allowDeviceNum: 4, virtualCamera: 6 })).toBe('6/6');
});

test('a price says how many cameras it is for', () => {
  createStandin().load('protect');

  const textFor = (channelNum: number) => offerText({ symbol: '$', salePrice: 3.99, channelNum });
  expect([1, 4].map(textFor)).toEqual(['$3.99/mo, per camera', '$3.99/mo, for 4 cameras']);
});
