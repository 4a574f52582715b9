import { act } from '@testing-library/react-native';
import { createStandin } from '../../../standin/testing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const link = { payOrderNo: 'order-1', payAppId: '4', deviceId: 'cam-1' };
const channels = JSON.stringify([{ deviceId: 'cam-1', channelId: '0' }]);

test('a bought plan reaches the host and the cameras, though its screen was left at once', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.orders['order-1'], { status: 'paid', deliverAt: Date.now() + 5000 });
  await world.render('QuvoProtectPayResult', link);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  world.close(world.containers[0].id);
  await jest.advanceTimersByTimeAsync(10_000);

  const told = world.log.filter((entry) => entry.kind === 'bridge' && entry.link.includes('cloudStrategy'));
  expect(told).toMatchObject([{ query: { channels } }]);
  const switched = world.log.filter((entry) => entry.kind === 'cloud' && entry.path.includes('SetDevice'));
  expect(switched).toMatchObject([{ request: { data: { deviceInfoList: JSON.parse(channels) } } }]);
});
