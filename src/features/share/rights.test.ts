/*
 * Checks the rights from offer to display: which ones a device offers, which of them the owner may
 * give, what is ticked at first, what is then sent to the cloud, and how granted functions read as
 * names. No screen is rendered; the functions are called directly with devices made by deviceOf.
 */
import { createStandin } from '../../../standin/testing';
import type { Share } from '../../device/shares/share';
import { firstChoice, functionsOf } from './choice';
import { deviceOf } from './device';
import { allowedFor, givenOf, listOf, rightsOf, rightsOfProduct } from './rights';

/**
 * With neither a product nor Bluetooth its kind is other. The chime below is of that kind too and
 * differs by isChime alone, for which upper and lower case in devCatalog do not matter.
 */
const camera = deviceOf({ deviceId: 'd' });
const lock = deviceOf({ deviceId: 'd', isDeviceBluetooth: true });
const chime = deviceOf({ deviceId: 'd', devCatalog: 'Chime' });
const hub = { ability: 'ZB,AGW', channelNum: '0' };
const hubWithCameras = { catalog: 'ARC', channelNum: 2 };
const granting = (functions: string): Share => ({
  account: 'anna@standin.test',
  accountStatus: 'registered',
  functions,
});

// Has to stand here and not inside a test, as some of the tables below already call rightsOf while
// this file is being read.
createStandin().load('share');

test.each([
  [
    'a camera',
    camera,
    {},
    'realtime! videoMonitor alarmMsg videoRecord localVideoRecord configure cloudRecordManage',
  ],
  ['an alarm hub', camera, hub, 'alarmMsg! configure apManage'],
  [
    'an alarm hub with cameras',
    camera,
    hubWithCameras,
    'realtime! videoMonitor alarmMsg videoRecord localVideoRecord configure cloudRecordManage apManage',
  ],
  ['a chime', chime, {}, 'configure'],
  ['a Bluetooth lock', lock, {}, 'openDoor! configure'],
])('%s can be shared with its own rights', (_, device, info, expected) => {
  const rights = listOf(rightsOf(device, info));
  // An exclamation mark stands for a fixed right, one that firstChoice ticks in any case. Joining
  // the ids checks their order as well.
  expect(rights.map(({ id, fixed }) => `${id}${fixed ? '!' : ''}`).join(' ')).toBe(expected);
});

const both = ['videoRecord', 'cloudRecordManage'];

test.each([
  [{ userLabel: '16' }, []],
  [{ userLabel: '48' }, []],
  [{ userLabel: '15' }, both],
  [{ userLabel: '32' }, both],
  [{ userLabel: '' }, both],
  [{}, both],
  [undefined, ['videoRecord']],
])('with the user %j, what can be given of recordings to who may see them is %j', (user, expected) => {
  // Anna holds videoRecord but not cloudRecordManage, which tells keeping a right from being
  // offered a new one. With no user known she keeps the first and is not offered the second; a
  // user without a label can give both.
  const anna: Share = { account: 'anna', accountStatus: 'registered', functions: 'realtime,videoRecord' };
  const ids = listOf(allowedFor(user, rightsOf(camera, {}), anna)).map(({ id }) => id);
  expect(ids.filter((id) => both.includes(id))).toEqual(expected);
});

/**
 * The product id is looked at before Bluetooth, so this is a smart device and not a lock.
 */
const smart = deviceOf({ deviceId: 'd', productId: 'p', isDeviceBluetooth: true });
const product = rightsOfProduct([
  {
    name: 'Control',
    secondLevels: [
      { identifier: 'control', name: 'Control', description: '', icon: '', isSelected: true },
      { identifier: 'configure', name: 'Settings', description: '', icon: '' },
    ],
  },
]);

// An existing share with configure,seniorConfigure,realtime,unknown ticks realtime and configure,
// as the other two are not on offer. functionsOf then adds seniorConfigure again, because
// configure is chosen on a device of kind other. Locks and smart devices, even a smart chime, go
// without that addition.
test.each([
  ['a new share', camera, rightsOf(camera, {}), undefined, 'realtime'],
  ['a new share of a chime', chime, rightsOf(chime, {}), undefined, 'configure,seniorConfigure'],
  [
    'a share that exists',
    camera,
    rightsOf(camera, {}),
    granting('configure,seniorConfigure,realtime,unknown'),
    'realtime,configure,seniorConfigure',
  ],
  ['a lock', lock, rightsOf(lock, {}), granting('openDoor,configure'), 'openDoor,configure'],
  ['a smart device', smart, product, granting('configure,control'), 'control,configure'],
  ['a new share of a smart chime', { ...smart, isChime: true }, product, undefined, 'control,configure'],
])('left as it is, %s grants what it should', (_, device, groups, share, expected) => {
  // Feeds the first choice straight into what is sent, as when the user changes nothing. The
  // result follows the order on offer, so configure,control comes back as control,configure.
  expect(functionsOf(groups, firstChoice(groups, device, share), device)).toBe(expected);
});

// configure and seniorConfigure share one name, which is shown once. Names follow the order of the
// functions given, and unknown ones are left out. Where admitted rights are passed, others are
// dropped: a hub does not offer realtime, so Live view is missing there.
test.each([
  ['configure,seniorConfigure', undefined, 'Device management'],
  ['seniorConfigure', undefined, 'Device management'],
  ['alarmMsg,realtime', listOf(rightsOf(camera, {})), 'Events, Live view'],
  ['realtime,configure,apManage', listOf(rightsOf(camera, hub)), 'Device management, Smart accessory'],
  ['realtime,somethingNew', undefined, 'Live view'],
])('%s reads as it was given', (functions, admitted, expected) => {
  expect(
    givenOf(functions, admitted)
      .map(({ name }) => name)
      .join(', '),
  ).toBe(expected);
});
