import { routesOf } from '../../core/screen/routesOf';
import { appStore } from '../../core/shell/deviceApp';
import type { AccountRoutes } from '../../device/accounts/routes';
import type { HomeDetails, Id, Member, MovedDevice, Place, Role } from './records';

/** The host names the home, or the room, in its launch values instead. */
type InHome = { familyId: Id } | undefined;

/** The screens of the module, with what each is told when it opens. */
export type HomesRoutes = AccountRoutes & {
  Families: undefined;
  FamilyInfo: InHome;
  /** A home to be placed, or the place of one that is still to be created. */
  FamilyMaps: { familyId?: Id; place?: Place };
  FamilyNameEdit: { home: HomeDetails };
  EnterAccount: { familyId: Id };
  /** Without a role, the cloud knows it. */
  FamilyRoomManager: { familyId: Id; role?: Role } | undefined;
  FamilyRoomEdit: { familyId: Id };
  FamilyRoomSetting: { familyId: Id; role?: Role; roomId: Id; roomName: string } | undefined;
  /** `others` are the rooms that there are already. */
  FamilyRoomAdd: { familyId: Id; others: Id[] };
  FamilyJoinFamily: undefined;
  FamilyApplySuccess: undefined;
  /** `others` are the other rows that there are already. */
  FamilyMemberDetail: { familyId: Id; member: Member; others: string[] };
  FamilyApplyDeal: undefined;
  /** `others` are the homes that there are already. */
  CreateFamily: { others?: Id[]; place?: Place };
  AllDevice: { familyId: Id; role?: Role };
  /** Without a room, the devices of the whole home. */
  DeviceSort: { familyId: Id; roomId?: Id; roomName?: string } | undefined;
  HomeSelect: { currentFamilyId: Id; devices: MovedDevice[] };
  RoomSelect: { currentFamilyId: Id; devices: MovedDevice[]; familyId: Id };
};

export const { useNavigation, useParams } = routesOf<HomesRoutes>();

/** The home and room that a screen is about, whether another screen opened it or the host. */
export function useHere() {
  const launch = appStore.useStore(({ app }) => app.extendParam);
  const here: { familyId?: Id; roomId?: Id; roomName?: string } = useParams<'FamilyRoomSetting'>();
  const { familyId = '', roomId, roomName } = here.familyId === undefined ? launch : here;
  return {
    familyId: familyId as Id,
    roomId: roomId as Id | undefined,
    roomName: roomName as string | undefined,
  };
}
