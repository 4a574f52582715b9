import { host } from '../../core/bridge/operations';
import { app } from '../../core/shell/deviceApp';
import { hearDevices, readLaunch, readPhoneAndUser } from '../../core/shell/deviceStart';
import { groupLanguage } from '../../core/shell/languages';
import { uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { deviceCloudRules } from '../../device/cloudRules';
import { groupLook } from '../../device/looks/groupLook';
import type { GroupRoutes } from '../../features/group/routes';
import { isOwnNotice } from '../../features/panel/ownNotice';
import { en as groupEn } from '../../texts/group/en';
import { en as kitEn } from '../../texts/kit/en';
import { planned } from '../PlannedScreen';

export const group: DeviceRecord<GroupRoutes> = {
  key: 'groupControl',
  reportsAs: { name: 'groupControl', version: '' },
  mainland: false,
  entries: { groupControl: 'Example' },
  routes: {
    Example: planned,
  },
  leave: host.exitApp,
  bridge: { values: 'mixed' },
  hears: isOwnNotice,
  cloud: deviceCloudRules.group,
  texts: { tables: { en: () => [kitEn, groupEn] }, codeOf: groupLanguage, alwaysLeftToRight: true },
  models: { app },
  look: groupLook,
  start: [readLaunch, readPhoneAndUser, uncover, hearDevices],
};
