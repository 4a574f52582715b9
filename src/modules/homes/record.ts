import { app } from '../../core/shell/deviceApp';
import { followDarkMode, readAuthAndUser, readLaunch, readUser } from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { Families } from '../../features/homes/Families';
import { FamilyInfo } from '../../features/homes/FamilyInfo';
import { FamilyNameEdit } from '../../features/homes/FamilyNameEdit';
import { family, leaveHomes } from '../../features/homes/newPlaces';
import type { HomesRoutes } from '../../features/homes/routes';
import { en as homesEn } from '../../texts/homes/en';
import { en as kitEn } from '../../texts/kit/en';
import { edition } from '../edition';
import { planned } from '../PlannedScreen';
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
    FamilyMaps: planned,
    FamilyNameEdit: { component: FamilyNameEdit },
    EnterAccount: planned,
    SelectArea: planned,
    FamilyRoomManager: planned,
    FamilyRoomEdit: planned,
    FamilyRoomSetting: planned,
    FamilyRoomAdd: planned,
    FamilyJoinFamily: planned,
    FamilyApplySuccess: planned,
    FamilyMemberDetail: planned,
    FamilyApplyDeal: planned,
    CreateFamily: planned,
    AllDevice: planned,
    DeviceSort: planned,
    HomeSelect: planned,
    RoomSelect: planned,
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
