import { host } from '../../core/bridge/operations';
import { app } from '../../core/shell/deviceApp';
import { hearDevices, readLaunch, readPhoneAndUser } from '../../core/shell/deviceStart';
import { panelLanguage } from '../../core/shell/languages';
import { uncover } from '../../core/shell/phoneSteps';
import { looks } from '../../features/panel/looks';
import { followDevice, notices } from '../../features/panel/notices';
import type { PanelRecord } from '../../features/panel/page/drawing';
import { TemplatePage } from '../../features/panel/page/TemplatePage';
import { panel as panelModel } from '../../features/panel/panel';
import { openPanel } from '../../features/panel/start';
import { values } from '../../features/panel/values';
import { en as kitEn } from '../../texts/kit/en';
import { zh_CN as kitZhCN } from '../../texts/kit/zh_CN';
import { en as panelEn } from '../../texts/panel/en';
import { zh_CN as panelZhCN } from '../../texts/panel/zh_CN';
import { edition } from '../edition';
import { look } from './look';
import { pages, parts } from './parts';

export const panel: PanelRecord = {
  key: 'iottemplate',
  reportsAs: { name: 'iottemplate', version: '' },
  ...edition,
  entries: { iottemplate: 'TemplatePage', 'iottemplate-setting': 'TemplatePage' },
  entryParams: { 'iottemplate-setting': { isSettings: true } },
  routes: {
    TemplatePage: { component: TemplatePage },
    ...pages,
  },
  parts,
  leave: host.exitApp,
  bridge: { values: 'mixed', extendsQuery: true, fullyMainland: true },
  cloud: { alwaysSends: (device) => device, showsNetworkFailure: 'beside', timeLimit: 60_000 },
  texts: {
    tables: { en: () => [kitEn, panelEn], zh_CN: () => [kitZhCN, panelZhCN] },
    codeOf: panelLanguage,
    alwaysLeftToRight: true,
  },
  models: { app, panel: panelModel, looks, values, notices },
  look,
  start: [readLaunch, readPhoneAndUser, openPanel, uncover, followDevice, hearDevices],
};
