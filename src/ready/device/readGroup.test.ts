/*
 * Opens a lamp group in the test world, asks for one property and expects that one alone, with the
 * value the world holds.
 */
import { createStandin } from '../../../standin/testing';
import { readGroup } from './readGroup';

test('a lamp group tells some of its values', async () => {
  const world = createStandin();
  await world.render('groupControl', { deviceId: 'group-1', productId: 'lamp-group' });

  const { properties } = world.devices.find('group-1')!;
  expect(await readGroup(['1002'])).toEqual({ properties: { 1002: properties![1002] } });
});
