import { host } from '../../core/bridge/operations';
import { deviceLanguage } from '../../core/language/languages';
import { followDarkMode, hearDevices, readAuth, readLaunch, readUser } from '../../core/shell/deviceStart';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { DeviceRecord } from '../../core/shell/record';
import { SelectArea } from '../../device/accounts/SelectArea';
import { AnswerShare } from '../../features/share/AnswerShare';
import { EnterAccount } from '../../features/share/EnterAccount';
import { PermissionDetails } from '../../features/share/PermissionDetails';
import type { ShareRoutes } from '../../features/share/routes';
import { SelectDevices } from '../../features/share/SelectDevices';
import { askSharesAhead, SharedList } from '../../features/share/SharedList';
import { SharePermissions } from '../../features/share/SharePermissions';
import { ShareUserInfo } from '../../features/share/ShareUserInfo';
import { TemporaryShare } from '../../features/share/TemporaryShare';
import { kitTexts } from '../../texts/kit/languages';
import { shareTexts } from '../../texts/share/languages';
import { edition } from '../edition';
import { look } from './look';

export const share: DeviceRecord<ShareRoutes> = {
  key: 'deviceShare',
  reportsAs: { name: 'deviceShare', version: '19bcb1f' },
  timesFirstScreenAs: 'deviceShare',
  ...edition,
  entries: {
    TemporaryShare: 'TemporaryShare',
    ShareList: 'SharedList',
    PermissionDetails: 'PermissionDetails',
    SharePermissions: 'SharePermissions',
    DeviceShareApplyDeal: 'DeviceShareApplyDeal',
  },
  routes: {
    SharedList: { component: SharedList, ahead: askSharesAhead },
    EnterAccount: { component: EnterAccount },
    SelectArea: { component: SelectArea },
    SharePermissions: { component: SharePermissions },
    DeviceShareApplyDeal: { component: AnswerShare },
    PermissionDetails: { component: PermissionDetails },
    TemporaryShare: { component: TemporaryShare },
    ShareUserInfo: { component: ShareUserInfo },
    SelectDevices: { component: SelectDevices },
  },
  leave: host.exitApp,
  bridge: { values: 'component' },
  cloud: {
    tellsUser: true,
    repeatsOnClockSkew: true,
    showsCloudMessages: true,
    explainsRefusals: true,
    closesWithoutDevice: true,
    timeLimit: 30_000,
  },
  texts: { catalogues: [kitTexts, shareTexts], codeOf: deviceLanguage },
  look,
  start: [uncover, hearDevices, readAuth, followDarkMode, readUser, readLaunch, readApplication],
};
