import { World } from './world';

beforeEach(() => jest.useRealTimers());

const stage = { open: () => undefined, close: () => undefined };

async function opened(entry = 'ShareList') {
  const world = new World(stage);
  await world.open(entry, { deviceId: 'cam-1' });
  const container = world.containers[0];
  const modules = world.nativeModules(container);
  modules.WYContainerStateManager.addContainerStateListener();
  const { postNative } = modules.ZARevariZozovo;
  const ask = async (request: string) => JSON.parse(await postNative(request));
  /** The host says nothing when it has done what it was told. */
  const tell = async (request: string) => {
    postNative(request);
    await new Promise(setImmediate);
  };
  const events = () => world.log.flatMap((entry) => (entry.kind === 'event' ? [entry.payload] : []));
  return { world, container, ask, tell, events };
}

test('a module hears when it is covered and when it is in front again', async () => {
  const { world, tell, events } = await opened();
  const states = () => events().map((payload) => (payload as { state: string }).state.slice(-6));

  await tell('quvo://common/webview?url=https%3A%2F%2Fpages.standin.test%2Fprivacy');
  expect(states()).toEqual(['nPause']);

  world.close(world.pages[0].id);
  expect(states()).toEqual(['nPause', 'Resume']);
});

test.each([
  [
    'Android',
    'moduleKey=vas-order-oversea&moduleName=VasOrderPayResult&extendParam=%7B%22payOrderNo%22:%22order-1%22%7D',
  ],
  ['iOS', 'mk=vas-order-oversea&mn=VasOrderPayResult&payOrderNo=order-1'],
])('the way back from a payer starts the entry that it names, as %s writes it', async (_, query) => {
  const { world, container } = await opened();
  const paid = `quvolife://tq/vas/jump?${query}&token=P1`;
  world.show({ title: 'Payer', answers: { Pay: () => paid } });

  world.pages[0].answers.Pay();

  expect(world.pages).toHaveLength(0);
  expect(world.containers).toEqual([container, expect.objectContaining({ entry: 'VasOrderPayResult' })]);
  expect(JSON.parse(world.containers[1].launch.extendParam!)).toEqual({ payOrderNo: 'order-1', token: 'P1' });
});

test('the home screen shows what the modules told the host, and nothing else', async () => {
  const { world, tell } = await opened();
  const camera = () => world.host.memory.devices.find(({ deviceId }) => deviceId === 'cam-1');
  const { shares } = camera()!;

  world.cloud.state.shares.given = [];
  expect(camera()!.shares).toBe(shares);

  await tell('quvo://device/shareStateChange?deviceId=cam-1');
  await tell('quvo://device/modifyDeviceName?deviceId=cam-1&newName=Porch%20%26%20path');
  expect(camera()).toMatchObject({ shares: 0, name: 'Porch & path' });
});

test('the host answers with what the user chooses on its page', async () => {
  const { world, ask } = await opened();
  const reply = ask('quvo://device/preview?deviceId=cam-1');

  world.pages[0].answers['The latest picture']();

  expect(await reply).toEqual({ success: true, result: { type: '1' } });
});

test('the host refuses an entry that it does not carry, and whatever it is told to', async () => {
  const { world, ask } = await opened();

  expect(await ask('quvo://common/startModule?mk=about&mn=toString')).toMatchObject({ success: false });
  world.host.next('quvo://common/getUserInfo', { success: false, msg: 'busy' });
  expect(await ask('quvo://common/getUserInfo')).toEqual({ success: false, msg: 'busy' });
  expect(await ask('quvo://common/getUserInfo')).toMatchObject({ success: true });
});

test('what changes on a device reaches the open modules', async () => {
  const { world, container } = await opened();
  const emit = jest.fn();
  container.emit = emit;

  world.devices.write('lamp-1', { 1001: false });

  expect(world.devices.read('lamp-1', ['1001'])).toEqual({ 1001: false });
  expect(JSON.parse(emit.mock.calls[0][1])).toEqual({
    did: 'lamp-1',
    pid: 'lamp',
    content: { properties: { 1001: false } },
  });
});
