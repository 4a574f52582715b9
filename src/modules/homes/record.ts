import { host } from '../../core/bridge/operations';
import { app } from '../../core/shell/deviceApp';
import { followDarkMode, readAuthAndUser, readLaunch, readUser } from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { ModuleRecord } from '../../core/shell/record';
import { deviceCloudRules } from '../../device/cloudRules';
import { homesLook } from '../../device/looks/homesLook';
import { en as homesEn } from '../../texts/homes/en';
import { en as kitEn } from '../../texts/kit/en';
import { plannedRoutes } from '../plannedRoutes';
import { pictureAddress } from './pictures';

export const homes: ModuleRecord = {
  key: 'families',
  reportsAs: { name: 'QuvoFamily', version: '93666b5' },
  timesFirstScreenAs: 'QuvoFamily',
  mainland: false,
  entries: {
    FamilyJoinFamily: 'FamilyJoinFamily',
    FamilyApplyDeal: 'FamilyApplyDeal',
    Families: 'Families',
    FamilyInfo: 'FamilyInfo',
    FamilyRoomManager: 'FamilyRoomManager',
    FamilyAllDevice: 'DeviceSort',
    FamilyRoomSetting: 'FamilyRoomSetting',
  },
  routes: plannedRoutes(
    'Families',
    'FamilyInfo',
    'FamilyMaps',
    'FamilyNameEdit',
    'EnterAccount',
    'SelectArea',
    'FamilyRoomManager',
    'FamilyRoomEdit',
    'FamilyRoomSetting',
    'FamilyRoomAdd',
    'FamilyJoinFamily',
    'FamilyApplySuccess',
    'FamilyMemberDetail',
    'FamilyApplyDeal',
    'CreateFamily',
    'AllDevice',
    'DeviceSort',
    'HomeSelect',
    'RoomSelect',
  ),
  leave: host.exitApp,
  bridge: { values: 'component' },
  cloud: deviceCloudRules.homes,
  texts: { tables: { en: () => [kitEn, homesEn] }, codeOf: deviceLanguage },
  models: { app },
  look: { ...homesLook, pictureAddress },
  start: [readLaunch, readApplication, readAuthAndUser, readUser, followDarkMode, uncover],
};
