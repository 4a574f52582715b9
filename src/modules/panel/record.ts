import { app } from '../../core/shell/deviceApp';
import { hearDevices, readLaunch, readPhoneAndUser, uncover } from '../../core/shell/deviceStart';
import { deviceLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { deviceLooks } from '../../device/looks';
import { en } from '../../texts/kit/en';
import { plannedRoutes } from '../plannedRoutes';

export const panel: ModuleRecord = {
  key: 'iottemplate',
  reportsAs: { name: 'iottemplate', version: '' },
  mainland: false,
  entries: { iottemplate: 'TemplatePage', 'iottemplate-setting': 'DeviceDetailHome' },
  routes: plannedRoutes('TemplatePage', 'DeviceDetailHome'),
  bridge: { values: 'mixed', extendsQuery: true, fullyMainland: true },
  texts: { tables: { en: () => [en] }, codeOf: deviceLanguage, alwaysLeftToRight: true },
  models: { app },
  look: deviceLooks.panel,
  start: [readLaunch, readPhoneAndUser, uncover, hearDevices],
};
