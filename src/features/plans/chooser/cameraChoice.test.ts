import { createStandin } from '../../../../standin/testing';
import { obstacleTo, toggled } from './cameraChoice';

const single = (deviceId: string) => ({ deviceId, channelId: '0' });
const [front, shed, attic] = ['front', 'shed', 'attic'].map(single);
const twoLenses = { ...single('garden'), multiViewChannelList: [single('garden'), single('garden')] };

test.each([
  ['a free seat is taken', 4, [front], [shed], ['front', 'shed']],
  ['a camera is let go', 4, [front, shed], [front], ['shed']],
  ['a plan for one camera takes another', 1, [front], [shed], ['shed']],
  ['and the first one again', 1, [front], [shed, front], ['front']],
  ['a full plan takes no more', 2, [front, shed], [attic], undefined],
  ['two lenses need two seats', 2, [front], [twoLenses], undefined],
  ['and find them', 3, [front], [twoLenses], ['front', 'garden']],
])('%s', (_, seats, linked, presses, expected) => {
  let chosen: ReturnType<typeof toggled> = linked;
  for (const camera of presses) chosen = chosen && toggled(chosen, camera, seats);

  expect(chosen?.map(({ deviceId }) => deviceId)).toEqual(expected);
});

test.each([
  ['protect', 'has one lens', front, undefined],
  ['protect', 'has more lenses than the plan has seats', twoLenses, expect.stringContaining('2')],
  ['protect', 'is of another maker', shed, 'Quvo Protect serves only for Quvo products'],
  ['glintra', 'can be served', { ...front, hasAbility: true }, undefined],
  ['glintra', 'has a plan', { ...front, strategyFlag: true }, undefined],
  ['glintra', 'has a subscription', { ...front, hasAbility: true, renewFlag: true }, expect.any(String)],
  ['glintra', 'is not known to be fit', front, 'Service not supported'],
])('in %s, what keeps a camera that %s from a plan is known', (module, _, camera, obstacle) => {
  createStandin().load(module);

  expect(obstacleTo(camera, { seats: 1, ownPlatformOnly: camera === shed })).toEqual(obstacle);
});
