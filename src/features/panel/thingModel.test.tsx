import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { routerModel } from '../../../standin/products/routerModel';
import { createStandin } from '../../../standin/testing';
import { entryOf, membersOf, nameOf, refOf } from './thingModel';

const { properties, services } = routerModel;
const serviceOf = (name: string) => entryOf(services, name);

/** A router's refs and identifiers repeat: they count only among their neighbours. */
test.each([
  ['a property', refOf(properties, 'light_cfg'), '1003'],
  ['a member of one', refOf(membersOf(entryOf(properties, 'wan_cfg')), 'pppoe_user'), '40606'],
  ['an input that is called like a ref', refOf(serviceOf('set_guard_wan')?.inputData, '123'), '2702'],
  ['a service that is there twice', refOf(services, 'get_guest_left_time'), '3900'],
  ['what another product has', refOf(properties, 'light-on-off'), undefined],
  ['an output by its ref', nameOf(serviceOf('get_mac')?.outputData, '2702'), 'lan_mac'],
  ['an input by the same ref', nameOf(serviceOf('set_guard_wan')?.inputData, '2702'), '123'],
])('%s', (_, found, expected) => {
  expect(found).toBe(expected);
});

test("a router's panel tells how fast it is, and switches its light", async () => {
  const world = createStandin();
  await world.render('iottemplate', { cid: 'router', did: 'router-1', pid: 'router' });

  for (const figure of ['48200', '9600', '14']) expect(await screen.findByText(figure)).toBeVisible();
  fireEvent.press(screen.getByRole('switch'));
  await waitFor(() => expect(world.devices.read('router-1', ['1003'])).toEqual({ 1003: 0 }));
});

test('a router that was away tells how fast it is once it is back', async () => {
  const world = createStandin();
  world.devices.connect('router-1', false);
  await world.render('iottemplate', { cid: 'router', did: 'router-1', pid: 'router' });
  await screen.findAllByText('--');

  world.devices.connect('router-1', true);
  expect(await screen.findByText('48200')).toBeVisible();
});
