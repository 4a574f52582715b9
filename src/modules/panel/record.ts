import { host } from '../../core/bridge/operations';
import { app } from '../../core/shell/deviceApp';
import { hearDevices, readLaunch, readPhoneAndUser } from '../../core/shell/deviceStart';
import { panelLanguage } from '../../core/shell/languages';
import { uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import {
  panel as panelModel,
  readConfiguration,
  readDeviceAndModel,
  readPermissions,
} from '../../features/panel/panel';
import type { PanelRoutes } from '../../features/panel/routes';
import { en as kitEn } from '../../texts/kit/en';
import { zh_CN as kitZhCN } from '../../texts/kit/zh_CN';
import { en as panelEn } from '../../texts/panel/en';
import { zh_CN as panelZhCN } from '../../texts/panel/zh_CN';
import { edition } from '../edition';
import { planned } from '../PlannedScreen';
import { look } from './look';

export const panel: DeviceRecord<PanelRoutes> = {
  key: 'iottemplate',
  reportsAs: { name: 'iottemplate', version: '' },
  ...edition,
  entries: { iottemplate: 'TemplatePage', 'iottemplate-setting': 'DeviceDetailHome' },
  routes: {
    TemplatePage: planned,
    DeviceDetailHome: planned,
  },
  leave: host.exitApp,
  bridge: { values: 'mixed', extendsQuery: true, fullyMainland: true },
  cloud: { alwaysSends: (device) => device, showsNetworkFailure: 'beside', timeLimit: 60_000 },
  texts: {
    tables: { en: () => [kitEn, panelEn], zh_CN: () => [kitZhCN, panelZhCN] },
    codeOf: panelLanguage,
    alwaysLeftToRight: true,
  },
  models: { app, panel: panelModel },
  look,
  start: [
    readLaunch,
    readPhoneAndUser,
    readConfiguration,
    readPermissions,
    readDeviceAndModel,
    uncover,
    hearDevices,
  ],
};
