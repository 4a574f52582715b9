import { host } from '../../core/bridge/operations';
import { groupLanguage } from '../../core/language/languages';
import { hearDevices, readLaunch, readPhoneAndUser } from '../../core/shell/deviceStart';
import { uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { GroupPanel } from '../../features/group/GroupPanel';
import { groupApi } from '../../features/group/groupApi';
import { isOwnNotice } from '../../features/group/ownNotice';
import { groupTexts } from '../../texts/group/languages';
import { kitTexts } from '../../texts/kit/languages';
import { edition } from '../edition';
import { look } from './look';

export const group: DeviceRecord<{ Example: undefined }> = {
  key: 'groupControl',
  reportsAs: { name: 'groupControl', version: '' },
  ...edition,
  entries: { groupControl: 'Example' },
  routes: {
    Example: { component: GroupPanel, ahead: () => groupApi.getGroup.ahead() },
  },
  leave: host.exitApp,
  bridge: { values: 'mixed' },
  hears: isOwnNotice,
  cloud: {
    alwaysSends: (device) => ({ ...device, groupControlFlg: 1 }),
    showsNetworkFailure: 'alone',
    closesWithoutDevice: true,
    timeLimit: 30_000,
  },
  texts: { catalogues: [kitTexts, groupTexts], codeOf: groupLanguage, alwaysLeftToRight: true },
  look,
  start: [readLaunch, readPhoneAndUser, uncover, hearDevices],
};
