import { afterChange, noChange, toggled } from './cameraChoice';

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
  let change: ReturnType<typeof toggled> = noChange;
  for (const camera of presses) change = change && toggled(change, camera, { linked, seats });

  expect(change && afterChange(linked, change).map(({ deviceId }) => deviceId)).toEqual(expected);
});
