/*
 * Checks when channels count as parts: under a recorder, where there are several, or beside
 * accessories.
 */
import { partsOf } from './deviceTree';

const [one, two] = [{ channelName: 'Gate' }, { channelName: 'Hall' }];
const smoke = { apName: 'Smoke' };

test.each([
  ['a camera with its only channel', { channelList: [one] }, []],
  ['a recorder with one channel', { catalog: 'NVR', channelList: [one] }, [one]],
  ['two channels', { channelList: [one, two] }, [one, two]],
  ['a channel beside accessories', { channelList: [one], apList: [smoke] }, [one, smoke]],
  ['a hub without channels', { apList: [smoke] }, [smoke]],
])('under %s', (_, device, parts) => {
  // The order counts as well: channels come first, then accessories.
  expect(partsOf(device)).toEqual(parts);
});
