import { app } from '../../core/shell/deviceApp';
import { followDarkMode, readAuthAndUser, readLaunch, readUser } from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { CreateFamily } from '../../features/homes/CreateFamily';
import { AllDevice } from '../../features/homes/devices/AllDevice';
import { DeviceSort } from '../../features/homes/devices/DeviceSort';
import { HomeSelect } from '../../features/homes/devices/HomeSelect';
import { RoomSelect } from '../../features/homes/devices/RoomSelect';
import { EnterAccount } from '../../features/homes/EnterAccount';
import { Families } from '../../features/homes/Families';
import { FamilyApplyDeal } from '../../features/homes/FamilyApplyDeal';
import { FamilyApplySuccess } from '../../features/homes/FamilyApplySuccess';
import { FamilyInfo } from '../../features/homes/FamilyInfo';
import { FamilyJoinFamily } from '../../features/homes/FamilyJoinFamily';
import { FamilyMemberDetail } from '../../features/homes/FamilyMemberDetail';
import { FamilyNameEdit } from '../../features/homes/FamilyNameEdit';
import { family, leaveHomes } from '../../features/homes/newPlaces';
import { FamilyMaps } from '../../features/homes/places/FamilyMaps';
import { FamilyRoomAdd } from '../../features/homes/rooms/FamilyRoomAdd';
import { FamilyRoomEdit } from '../../features/homes/rooms/FamilyRoomEdit';
import { FamilyRoomManager } from '../../features/homes/rooms/FamilyRoomManager';
import { FamilyRoomSetting } from '../../features/homes/rooms/FamilyRoomSetting';
import type { HomesRoutes } from '../../features/homes/routes';
import { SelectArea } from '../../features/homes/SelectArea';
import { en as homesEn } from '../../texts/homes/en';
import { en as kitEn } from '../../texts/kit/en';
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
  texts: { tables: { en: () => [kitEn, homesEn] }, codeOf: deviceLanguage },
  models: { app, family },
  look,
  start: [readLaunch, readApplication, readAuthAndUser, readUser, followDarkMode, uncover],
};
