import { host } from '../../core/bridge/operations';
import { app } from '../../core/shell/deviceApp';
import {
  followDarkMode,
  hearDevices,
  readApplication,
  readAuth,
  readLaunch,
  readUser,
  uncover,
} from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { deviceCloudRules } from '../../device/cloudRules';
import { deviceLooks } from '../../device/looks';
import { en as kitEn } from '../../texts/kit/en';
import { en as shareEn } from '../../texts/share/en';
import { plannedRoutes } from '../plannedRoutes';

export const share: ModuleRecord = {
  key: 'deviceShare',
  reportsAs: { name: 'deviceShare', version: '19bcb1f' },
  mainland: false,
  entries: {
    TemporaryShare: 'TemporaryShare',
    ShareList: 'SharedList',
    PermissionDetails: 'PermissionDetails',
    SharePermissions: 'SharePermissions',
    DeviceShareApplyDeal: 'DeviceShareApplyDeal',
  },
  routes: plannedRoutes(
    'SharedList',
    'EnterAccount',
    'SelectArea',
    'SharePermissions',
    'DeviceShareApplyDeal',
    'PermissionDetails',
    'TemporaryShare',
    'ShareUserInfo',
    'SelectDevices',
  ),
  leave: host.exitApp,
  bridge: { values: 'component' },
  cloud: deviceCloudRules.share,
  texts: { tables: { en: () => [kitEn, shareEn] }, codeOf: deviceLanguage },
  models: { app },
  look: deviceLooks.share,
  start: [uncover, hearDevices, readAuth, followDarkMode, readUser, readLaunch, readApplication],
};
