import { waitFor } from '@testing-library/react-native';
import { createStandin } from '../../../standin/testing';
import { panelStore } from './panel';

test('a lamp that was renamed and switched off is so on its panel', async () => {
  const world = createStandin();
  world.cloud.state.devices.find(({ deviceId }) => deviceId === 'lamp-1')!.name = 'Bedside';
  world.devices.write('lamp-1', { 1001: false });
  await world.render('iottemplate', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });

  await waitFor(() => expect(panelStore.getState().panel.device).toBeDefined());
  expect(panelStore.getState().panel.device).toMatchObject({ name: 'Bedside', properties: { 1001: false } });
});
