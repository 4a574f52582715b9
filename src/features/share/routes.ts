import { routesOf } from '../../core/screen/routesOf';
import type { Account } from '../../device/accounts/account';
import type { AccountRoutes } from '../../device/accounts/routes';
import type { Share } from '../../device/shares/share';
import type { TemporaryShare } from './records';

/** What the rights that the owner chooses are for. The host opens that screen too, to answer a request. */
export type Sharing =
  | { purpose: 'showCode'; share?: undefined }
  | { purpose: 'addShare'; share?: undefined; account: Account; userId: Share['userId'] }
  | { purpose: 'changeShare'; share: Share }
  | { purpose?: undefined; share?: undefined };

/** The screens of the module, with what each is told when it opens. */
export type ShareRoutes = AccountRoutes & {
  SharedList: undefined;
  /** `shares` are those of the device. Without them a temporary share is meant, of devices still to be chosen. */
  EnterAccount: { shares?: Share[] };
  SharePermissions: Sharing;
  DeviceShareApplyDeal: undefined;
  PermissionDetails: undefined;
  TemporaryShare: undefined;
  ShareUserInfo: { share: TemporaryShare };
  SelectDevices: { account: Account };
};

export const { useNavigation, useParams } = routesOf<ShareRoutes>();
