import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../../standin/testing';

test('a network that could not be read is asked for again, and no page of the host opens for that', async () => {
  const world = createStandin();
  world.cloud.next('iot.control.SetService', { offline: true });
  await world.render('iottemplate-setting', { cid: 'sampler', did: 'sampler-1', pid: 'sampler' });
  await press('Tap to try again');

  expect(await screen.findByText('Home')).toBeVisible();
  expect(world.pages).toEqual([]);
});
