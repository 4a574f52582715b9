/*
 * Checks that a chosen unit of area survives reopening the page and a refused reset, and goes back
 * to square metres with a reset that succeeds.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('a chosen unit shows once it is kept, and a reset brings back the first one', async () => {
  const world = createStandin();
  const open = () =>
    world.render('iottemplate-setting', { cid: 'sampler', did: 'sampler-1', pid: 'sampler' });
  await open();
  await press('Areas in');
  await press('Square feet');
  expect(await screen.findByText('Saved')).toBeVisible();
  await open();
  expect(await screen.findByText('Square feet')).toBeVisible();

  // Moves property 3 away from 80, so that the reset can be seen on the device too.
  world.devices.write('sampler-1', { 3: 20 });
  // The refusal meets the first attempt only; the second one goes through.
  world.cloud.next('iot.manager.ResetDevice', { code: 13005, desc: 'Not now.' });
  await press('Reset');
  await press('Reset now');
  expect(await screen.findByText('Not now.')).toBeVisible();
  expect(screen.getByText('Square feet')).toBeVisible();

  await press('Reset');
  await press('Reset now');
  expect(await screen.findByText(/^The device is being reset/)).toBeVisible();
  expect(await screen.findByText('Square metres')).toBeVisible();
  expect(world.devices.read('sampler-1', ['3'])).toEqual({ 3: 80 });
  // One message for the choice of square feet and one for the reset. The refused attempt must not
  // add a third.
  expect(world.told('changeMeasureUnit')).toHaveLength(2);
  await waitFor(() => expect(world.told('device/reset')).toHaveLength(1));
});
