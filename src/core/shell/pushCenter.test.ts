import { exampleOf } from '../../../standin/entries';
import { createStandin, wait } from '../../../standin/testing';
import { pushCenter } from './pushCenter';

test.each(['android', 'ios'] as const)(
  'on %s what a device reports reaches everybody, though one of them fails',
  async (system) => {
    const world = createStandin();
    world.phone.system = system;
    await world.render('ShareList', exampleOf('ShareList'));
    const receive = jest.fn();
    // The failing receiver is registered first, since receivers are called in that order. Placed
    // second, its error could not keep `receive` from being called.
    pushCenter.registerReceiver(() => {
      throw new Error('broken');
    });
    pushCenter.registerReceiver(receive);
    world.devices.write('lamp-1', { 1001: false });
    world.devices.write('lamp-1', { 1001: true });
    await wait(20);

    expect(receive.mock.calls).toMatchObject([
      [{ did: 'lamp-1', content: { properties: { 1001: false } } }],
      [{ did: 'lamp-1', content: { properties: { 1001: true } } }],
    ]);
  },
);
