import { savedOf } from '../../core/screen/useSaved';
import type { HomeDetails, HomeDevice, Homes, Id, Room } from './records';

/** What is saved of homes, as their pages show it. */
export const saved = {
  homes: savedOf<Homes>('homes'),
  home: (familyId: Id) => savedOf<HomeDetails>('home', familyId),
  rooms: (familyId: Id) => savedOf<{ rooms: Room[] }>('rooms', familyId),
  devices: (familyId: Id) => savedOf<HomeDevice[]>('devices', familyId),
};
