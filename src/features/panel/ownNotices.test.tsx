import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { createStandin, press, type Standin, wait } from '../../../standin/testing';

test('a device that reports all the time is asked again every few seconds only', async () => {
  const world = createStandin();
  await world.render('iottemplate', { cid: 'garage-door', deviceId: 'door-1', productId: 'garage-door' });
  await press('Countdown');
  await screen.findByText('5 min');
  const before = world.log.length;
  for (let tenth = 0; tenth < 100; tenth++) {
    world.devices.write('door-1', { 11900: tenth % 2 });
    await wait(100);
  }

  const asked = world.log.slice(before).flatMap((entry) => (entry.kind === 'cloud' ? [entry.path] : []));
  for (const path of ['iot.manager.GetDeviceDetailInfo', 'iot.control.SetService']) {
    expect(asked.filter((each) => each === path).length).toBeLessThanOrEqual(4);
    expect(asked).toContain(path);
  }
});

test.each<[string, (world: Standin) => () => void]>([
  [
    'under a page of the host',
    (world) => {
      world.show({ title: 'Map' });
      return () => world.close(world.pages[0].id);
    },
  ],
  [
    'behind another app',
    (world) => {
      AppState.currentState = 'background';
      return world.switchApps;
    },
  ],
])(
  '%s a panel asks nothing while its device reports, and who comes back sees how it is',
  async (_, leave) => {
    const world = createStandin();
    await world.render('iottemplate', {
      cid: 'robot-vacuum',
      deviceId: 'robot-1',
      productId: 'robot-vacuum',
    });
    await press('Quiet hours');
    const control = await screen.findByRole('switch', { checked: true });
    await wait(3000);
    let comeBack = () => {};
    act(() => {
      comeBack = leave(world);
    });
    const asked = world.asked('').length;
    for (const power of [78, 77, 76]) {
      act(() => world.devices.write('robot-1', { 12003: power }));
      await wait(5000);
    }
    const content = { appProperties: { DeviceState: '1', battery: 75 } };
    act(() => world.notify('IOT_NOTICE', { did: 'robot-1', pid: 'robot-vacuum', content }));
    await wait(5000);
    expect(world.asked('')).toHaveLength(asked);

    world.devices.find('robot-1')!.properties!.timetable = { value: [] };
    act(() => comeBack());
    await wait(1000);
    expect(control).not.toBeChecked();
  },
);

test.each([{}, { appProperties: { DeviceState: '0' } }])(
  'a device that leaves while its panel lies under another page is offline since then, told by %j',
  async (content) => {
    const world = createStandin();
    await world.render('iottemplate', { cid: 'lamp-panel', deviceId: 'lamp-1', productId: 'lamp' });
    await wait(5000);
    act(() => world.show({ title: 'Map' }));
    world.devices.find('lamp-1')!.status = 'offline';
    act(() => world.notify('IOT_NOTICE', { did: 'lamp-1', pid: 'lamp', content }));
    await wait(3_600_000);
    act(() => world.close(world.pages[0].id));
    await wait(5000);

    expect(screen.getByText(/^Offline since/)).toBeVisible();
  },
);

test('what a device reports as null changes nothing', async () => {
  const world = createStandin();
  await world.render('iottemplate', { cid: 'lamp-panel', deviceId: 'lamp-1', productId: 'lamp' });
  expect(await screen.findByRole('switch', { name: 'Light' })).toBeChecked();

  world.notify('IOT_NOTICE', { did: 'lamp-1', pid: 'lamp', content: { properties: { 1001: null } } });
  await wait(1000);

  expect(screen.getByRole('switch', { name: 'Light' })).toBeChecked();
});
