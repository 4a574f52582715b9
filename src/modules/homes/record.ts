import { deviceLanguage } from '../../core/language/languages';
import { followDarkMode, readAuth, readLaunch, readUser } from '../../core/shell/deviceStart';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { SelectArea } from '../../device/accounts/SelectArea';
import { CreateHome } from '../../features/homes/CreateHome';
import { ChooseHome } from '../../features/homes/devices/ChooseHome';
import { ChooseRoom } from '../../features/homes/devices/ChooseRoom';
import { DeviceList } from '../../features/homes/devices/DeviceList';
import { SortDevices } from '../../features/homes/devices/SortDevices';
import { HomeDetail } from '../../features/homes/HomeDetail';
import { HomeList } from '../../features/homes/HomeList';
import { homesApi } from '../../features/homes/homesApi';
import { AnswerJoining } from '../../features/homes/members/AnswerJoining';
import { InviteByAccount } from '../../features/homes/members/InviteByAccount';
import { JoinHome } from '../../features/homes/members/JoinHome';
import { JoiningAsked } from '../../features/homes/members/JoiningAsked';
import { MemberDetail } from '../../features/homes/members/MemberDetail';
import { ChoosePlace } from '../../features/homes/places/ChoosePlace';
import { leaveHomes } from '../../features/homes/places/newPlaces';
import { RenameHome } from '../../features/homes/RenameHome';
import { AddRoom } from '../../features/homes/rooms/AddRoom';
import { EditRoomList } from '../../features/homes/rooms/EditRoomList';
import { RoomDetail } from '../../features/homes/rooms/RoomDetail';
import { RoomList } from '../../features/homes/rooms/RoomList';
import type { HomesRoutes } from '../../features/homes/routes';
import { homesTexts } from '../../texts/homes/languages';
import { kitTexts } from '../../texts/kit/languages';
import { edition } from '../edition';
import { look } from './look';

export const homes: DeviceRecord<HomesRoutes> = {
  key: 'families',
  reportsAs: { name: 'QuvoFamily', version: '93666b5' },
  timesFirstScreenAs: 'QuvoFamily',
  ...edition,
  entries: {
    FamilyJoinFamily: 'FamilyJoinFamily',
    FamilyApplyDeal: 'FamilyApplyDeal',
    Families: 'Families',
    FamilyInfo: 'FamilyInfo',
    FamilyRoomManager: 'FamilyRoomManager',
    FamilyAllDevice: 'DeviceSort',
    FamilyRoomSetting: 'FamilyRoomSetting',
  },
  routes: {
    Families: { component: HomeList, ahead: () => homesApi.getHomes.ahead() },
    FamilyInfo: { component: HomeDetail },
    FamilyMaps: { component: ChoosePlace },
    FamilyNameEdit: { component: RenameHome },
    EnterAccount: { component: InviteByAccount },
    SelectArea: { component: SelectArea },
    FamilyRoomManager: { component: RoomList },
    FamilyRoomEdit: { component: EditRoomList },
    FamilyRoomSetting: { component: RoomDetail },
    FamilyRoomAdd: { component: AddRoom },
    FamilyJoinFamily: { component: JoinHome },
    FamilyApplySuccess: { component: JoiningAsked },
    FamilyMemberDetail: { component: MemberDetail },
    FamilyApplyDeal: { component: AnswerJoining },
    CreateFamily: { component: CreateHome },
    AllDevice: { component: DeviceList },
    DeviceSort: { component: SortDevices },
    HomeSelect: { component: ChooseHome },
    RoomSelect: { component: ChooseRoom },
  },
  leave: leaveHomes,
  bridge: { values: 'component' },
  cloud: {
    alwaysSends: (device) => device,
    repeatsOnClockSkew: true,
    showsCloudMessages: true,
    closesWithoutDevice: true,
    timeLimit: 30_000,
  },
  texts: { catalogues: [kitTexts, homesTexts], codeOf: deviceLanguage },
  look,
  start: [readLaunch, readApplication, readAuth, readUser, followDarkMode, uncover],
};
