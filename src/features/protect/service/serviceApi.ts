import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { Post } from '../../../core/cloud/servicePost';

/** What the page of a camera asks the cloud, beside its plans. */
export const serviceApi = {
  /** What the cloud has recorded in the last seven days. */
  getWeek: (camera: DeviceTriple) =>
    Post<{ useSpace?: number; recordCnt?: number }>('vas.protect.QueryRecordStatisticsByWeek', camera),
  closeGuide: () => Post('vas.protect.CloseGuide'),
  remindLater: (camera: DeviceTriple) => Post('vas.protect.DeviceRemindSet', camera),

  /** Whether a right has joined the user's plans of which they have not read yet. */
  hasNewRight: async () =>
    Boolean((await Post<{ popFlag?: boolean }>('vas.protect.StrategyRightsUpgradePop')).popFlag),
  readNewRight: () => Post('vas.protect.UpgradeStrategyRights'),
};
