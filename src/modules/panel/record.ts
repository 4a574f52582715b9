import { host } from '../../core/bridge/operations';
import { panelLanguage } from '../../core/language/languages';
import { hearDevices, readLaunch, readPhoneAndUser } from '../../core/shell/deviceStart';
import { uncover } from '../../core/shell/phoneSteps';
import { DeviceWatch } from '../../features/panel/DeviceWatch';
import { followDevice } from '../../features/panel/ownNotices';
import type { PanelRecord } from '../../features/panel/page/drawing';
import { Opening } from '../../features/panel/page/Opening';
import { TemplatePage } from '../../features/panel/page/TemplatePage';
import { readAfterMiss } from '../../features/panel/readDevice';
import { openPanel, readPageAhead, readRights } from '../../features/panel/start';
import { kitTexts } from '../../texts/kit/languages';
import { panelTexts } from '../../texts/panel/languages';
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
    TemplatePage: { component: TemplatePage, ahead: readPageAhead },
    ...pages,
  },
  parts,
  leave: host.exitApp,
  bridge: { values: 'mixed', extendsQuery: true, fullyMainland: true },
  cloud: {
    alwaysSends: (device) => device,
    showsNetworkFailure: 'beside',
    onDeviceAway: readAfterMiss,
    timeLimit: 60_000,
  },
  texts: {
    catalogues: [kitTexts, panelTexts],
    codeOf: panelLanguage,
    alwaysLeftToRight: true,
  },
  look,
  Opening,
  Companion: DeviceWatch,
  start: [uncover, readLaunch, readPhoneAndUser, readRights, openPanel, followDevice, hearDevices],
};
