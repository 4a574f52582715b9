import { app } from '../../core/shell/deviceApp';
import { hearDevices, readLaunch, readPhoneAndUser, uncover } from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { deviceLooks } from '../../device/looks';
import { en } from '../../texts/kit/en';
import { plannedRoutes } from '../plannedRoutes';

export const group: ModuleRecord = {
  key: 'groupControl',
  reportsAs: { name: 'groupControl', version: '' },
  mainland: false,
  entries: { groupControl: 'Example' },
  routes: plannedRoutes('Example'),
  bridge: { values: 'mixed' },
  texts: { tables: { en: () => [en] }, codeOf: deviceLanguage, alwaysLeftToRight: true },
  models: { app },
  look: deviceLooks.group,
  start: [readLaunch, readPhoneAndUser, uncover, hearDevices],
};
