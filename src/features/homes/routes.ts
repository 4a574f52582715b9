import { type Planned, routesOf } from '../../core/screen/routesOf';

/** The screens of the module, with what each is told when it opens. */
export type HomesRoutes = {
  Families: Planned;
  FamilyInfo: Planned;
  FamilyMaps: Planned;
  FamilyNameEdit: Planned;
  EnterAccount: Planned;
  SelectArea: Planned;
  FamilyRoomManager: Planned;
  FamilyRoomEdit: Planned;
  FamilyRoomSetting: Planned;
  FamilyRoomAdd: Planned;
  FamilyJoinFamily: Planned;
  FamilyApplySuccess: Planned;
  FamilyMemberDetail: Planned;
  FamilyApplyDeal: Planned;
  CreateFamily: Planned;
  AllDevice: Planned;
  DeviceSort: Planned;
  HomeSelect: Planned;
  RoomSelect: Planned;
};

export const { useNavigation, useParams } = routesOf<HomesRoutes>();
