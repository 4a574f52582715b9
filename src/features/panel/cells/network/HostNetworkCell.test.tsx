import { act, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../../../standin/testing';

test('a network that could not be read is asked for again, and no page of the host opens for that', async () => {
  const world = createStandin();
  world.cloud.next('iot.control.SetService', { offline: true });
  await world.render('iottemplate-setting', { cid: 'sampler', did: 'sampler-1', pid: 'sampler' });
  await press('Tap to try again');

  expect(await screen.findByText('Home')).toBeVisible();
  expect(world.pages).toEqual([]);
});

test('the time zone and the network of a device are the host’s to change, also while the device is away', async () => {
  const world = createStandin();
  const isAsked = (title: string) => waitFor(() => expect(world.pages).toMatchObject([{ title }]));
  const answer = (label: string) => act(() => world.pages[0].answers[label]());
  await world.render('iottemplate-setting', { cid: 'sampler', did: 'sampler-1', pid: 'sampler' });
  await press('Time zone');
  await isAsked('Time zone');
  answer('Use the zone of this phone');

  await press('Network by the app');
  await isAsked('Network');
  answer('Move to “Garden”');
  await waitFor(() => expect(screen.getAllByText('Garden')).toHaveLength(2));

  act(() => world.devices.connect('sampler-1', false));
  await waitFor(() => expect(screen.queryByText('Garden')).toBeNull());
  await press('Network by the app');
  await isAsked('Connect the device');
});
