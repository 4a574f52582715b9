/*
 * Puts each device through canShare, isFull and canBeProtected, whose expected results stand in
 * that order at the end of a row.
 */
import type { Share } from '../../device/shares/share';
import { canBeProtected, canShare, isFull, type Sharing } from './shareLimits';

const people = (count: number) => Array.from({ length: count }, () => ({}) as Share);
/**
 * Three people use up the free share of 3 but not the maximum of 5, which is text here because
 * limits are converted to numbers before they are compared.
 */
const three = { shareInfos: people(3), vasFreeShareCount: 3, vasShareMaxCount: '5' };
const protectable = [{ vasRights: { supportVasType: 'cloud,quvoProtect' } }];

// Without a limit the number is NaN, and no count reaches that, so the device is never full. An
// absent channel list differs from an empty one: with five people, only the smart device with an
// empty list is closed to sharing.
test.each<[string, Sharing, boolean, boolean, boolean]>([
  [
    'a camera of the platform',
    { shares: { ...three, isQZDevice: true }, channels: protectable },
    true,
    false,
    true,
  ],
  [
    'any other camera',
    { shares: { ...three, isQZDevice: false }, channels: protectable },
    false,
    false,
    true,
  ],
  [
    'a camera without channels',
    { shares: { ...three, isQZDevice: true }, channels: [] },
    false,
    false,
    false,
  ],
  ['a camera without a limit', { shares: { shareInfos: people(3) } }, true, false, false],
  [
    'a full smart device',
    { productId: 'lamp', channelList: [], shares: { ...three, shareInfos: people(5) } },
    false,
    true,
    false,
  ],
  [
    'one that tells no channels',
    { productId: 'lamp', shares: { ...three, shareInfos: people(5) } },
    true,
    true,
    false,
  ],
])('%s', (_, sharing, shares, full, protectable) => {
  expect([canShare(sharing), isFull(sharing), canBeProtected(sharing)]).toEqual([shares, full, protectable]);
});
