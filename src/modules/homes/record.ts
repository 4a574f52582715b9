import { deviceLanguage } from '../../core/language/languages';
import { lostWrites } from '../../core/screen/carryOut';
import { app } from '../../core/shell/deviceApp';
import { followDarkMode, readAuthAndUser, readLaunch, readUser } from '../../core/shell/deviceStart';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { CreateFamily } from '../../features/homes/CreateFamily';
import { AllDevice } from '../../features/homes/devices/AllDevice';
import { DeviceSort } from '../../features/homes/devices/DeviceSort';
import { HomeSelect } from '../../features/homes/devices/HomeSelect';
import { RoomSelect } from '../../features/homes/devices/RoomSelect';
import { Families } from '../../features/homes/Families';
import { FamilyInfo } from '../../features/homes/FamilyInfo';
import { FamilyNameEdit } from '../../features/homes/FamilyNameEdit';
import { EnterAccount } from '../../features/homes/members/EnterAccount';
import { FamilyApplyDeal } from '../../features/homes/members/FamilyApplyDeal';
import { FamilyApplySuccess } from '../../features/homes/members/FamilyApplySuccess';
import { FamilyJoinFamily } from '../../features/homes/members/FamilyJoinFamily';
import { FamilyMemberDetail } from '../../features/homes/members/FamilyMemberDetail';
import { SelectArea } from '../../features/homes/members/SelectArea';
import { FamilyMaps } from '../../features/homes/places/FamilyMaps';
import { family, leaveHomes } from '../../features/homes/places/newPlaces';
import { FamilyRoomAdd } from '../../features/homes/rooms/FamilyRoomAdd';
import { FamilyRoomEdit } from '../../features/homes/rooms/FamilyRoomEdit';
import { FamilyRoomManager } from '../../features/homes/rooms/FamilyRoomManager';
import { FamilyRoomSetting } from '../../features/homes/rooms/FamilyRoomSetting';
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
    Families: { component: Families },
    FamilyInfo: { component: FamilyInfo },
    FamilyMaps: { component: FamilyMaps },
    FamilyNameEdit: { component: FamilyNameEdit },
    EnterAccount: { component: EnterAccount },
    SelectArea: { component: SelectArea },
    FamilyRoomManager: { component: FamilyRoomManager },
    FamilyRoomEdit: { component: FamilyRoomEdit },
    FamilyRoomSetting: { component: FamilyRoomSetting },
    FamilyRoomAdd: { component: FamilyRoomAdd },
    FamilyJoinFamily: { component: FamilyJoinFamily },
    FamilyApplySuccess: { component: FamilyApplySuccess },
    FamilyMemberDetail: { component: FamilyMemberDetail },
    FamilyApplyDeal: { component: FamilyApplyDeal },
    CreateFamily: { component: CreateFamily },
    AllDevice: { component: AllDevice },
    DeviceSort: { component: DeviceSort },
    HomeSelect: { component: HomeSelect },
    RoomSelect: { component: RoomSelect },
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
  models: { app, lostWrites, family },
  look,
  start: [readLaunch, readApplication, readAuthAndUser, readUser, followDarkMode, uncover],
};
