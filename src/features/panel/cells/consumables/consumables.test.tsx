import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../../standin/testing';
import { remainderOf } from './consumables';

test.each([
  [45, 180, { hours: 135, percent: 75 }],
  ['1', '3', { hours: 2, percent: 67 }],
  [200, 180, { hours: 0, percent: 0 }],
  [undefined, 180, undefined],
  [45, undefined, undefined],
  [0, 0, undefined],
])('of a part that was used for %p of %p hours remains %p', (used, life, remainder) => {
  expect(remainderOf(used, life)).toEqual(remainder);
});

test('a part that was replaced is counted anew, once the robot has taken that', async () => {
  const world = createStandin();
  await world.render('iottemplate', { cid: 'robot-vacuum', deviceId: 'robot-1', productId: 'robot-vacuum' });
  await press('Wearing parts');
  await press('Roller Brush');
  await screen.findByText('13% left');

  world.cloud.next('iot.control.SetService', { code: 13005, desc: 'The robot is busy.' });
  await press('I have replaced it');
  await press('Reset');
  expect(await screen.findByText('The robot is busy.')).toBeVisible();
  expect(screen.getByText('13% left')).toBeVisible();
  world.loseNotices();
  await press('I have replaced it');
  await press('Reset');
  expect(await screen.findByText('100% left')).toBeVisible();
  expect(world.devices.read('robot-1', ['12601', '12602'])).toEqual({ 12601: 45, 12602: 0 });
});
