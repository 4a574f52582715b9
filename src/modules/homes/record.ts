import { host } from '../../core/bridge/operations';
import { app } from '../../core/shell/deviceApp';
import { followDarkMode, readAuthAndUser, readLaunch, readUser } from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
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
    Families: planned,
    FamilyInfo: planned,
    FamilyMaps: planned,
    FamilyNameEdit: planned,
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
  leave: host.exitApp,
  bridge: { values: 'component' },
  cloud: {
    alwaysSends: (device) => device,
    repeatsOnClockSkew: true,
    showsCloudMessages: true,
    closesWithoutDevice: true,
    timeLimit: 30_000,
  },
  texts: { tables: { en: () => [kitEn, homesEn] }, codeOf: deviceLanguage },
  models: { app },
  look,
  start: [readLaunch, readApplication, readAuthAndUser, readUser, followDarkMode, uncover],
};
