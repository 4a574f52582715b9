import type { HomeDevice } from '../records';
import { goneFrom, moveOver, redoMoves, type Sides } from './roomDevices';

const [north, south] = [{ channelId: '1' }, { channelId: '2' }];
const smoke = { apId: 'ap-1' };
const recorder = (...parts: HomeDevice[]): HomeDevice => ({
  deviceId: 'nvr',
  channelList: parts.filter(({ channelId }) => channelId),
  apList: parts.filter(({ apId }) => apId),
});
const camera = { deviceId: 'cam' };

const sides = (here: HomeDevice[], elsewhere: HomeDevice[]): Sides => ({ here, elsewhere });

test.each<[string, Sides, HomeDevice, HomeDevice | undefined, Sides]>([
  ['a camera', sides([camera], []), camera, undefined, sides([], [camera])],
  [
    'one of two channels',
    sides([recorder(north, south)], [camera]),
    recorder(north, south),
    north,
    sides([recorder(south)], [camera, recorder(north)]),
  ],
  [
    'the last channel, to where the others are',
    sides([recorder(north)], [recorder(south), camera]),
    recorder(north),
    north,
    sides([], [recorder(south, north), camera]),
  ],
  [
    'an accessory beside a channel',
    sides([recorder(north, smoke)], []),
    recorder(north, smoke),
    smoke,
    sides([recorder(north)], [recorder(smoke)]),
  ],
])('%s leaves a room', (_, before, device, part, after) => {
  expect(moveOver(before, 'here', device, part)).toEqual(after);
});

test('the host learns only of the parts that have come and gone', () => {
  const loaded = sides([recorder(north), camera], [recorder(south)]);
  const now = moveOver(moveOver(loaded, 'elsewhere', loaded.elsewhere[0], south), 'here', camera);

  expect(goneFrom(loaded.here, now.here)).toEqual([camera]);
  expect(goneFrom(loaded.elsewhere, now.elsewhere)).toEqual([recorder(south)]);
});

test('what another phone has put into a room, or taken out of the home, stays so when moves are saved', () => {
  const found = sides([recorder(north), camera], [recorder(south, smoke), { deviceId: 'lamp' }]);
  const moved = moveOver(found, 'elsewhere', found.elsewhere[0], south);
  const left = moveOver(moveOver(moved, 'elsewhere', found.elsewhere[1]), 'here', camera);
  const now = sides([{ deviceId: 'gate' }, recorder(north, smoke), camera], [recorder(south)]);

  expect(redoMoves({ found, left }, now)).toEqual(
    sides([{ deviceId: 'gate' }, recorder(north, smoke, south)], [camera]),
  );
});
