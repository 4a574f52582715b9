import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { host } from '../../core/bridge/operations';
import { Post } from '../../core/cloud/servicePost';
import type { PaidOrder, PaymentReturn } from './checkPayment';
import { deviceFields } from './newOrder';

interface Plan {
  strategyInfo: { rightList?: string[] };
  deviceList: (DeviceTriple & { velkaroPaasFlag?: boolean })[];
}

/** Tells the host which devices a bought plan covers. Where the plan cannot be read, that is the one it was bought for. */
export const announcePlan = (service: 'vas.protect' | 'vas.glintra') =>
  async function announce({ orderNo }: PaidOrder, bought: PaymentReturn) {
    try {
      const { strategyId: id } = await Post<{ strategyId: string }>(`${service}.GetStrategyInfo`, {
        operateId: orderNo,
      });
      const { strategyInfo, deviceList } = await Post<Plan>(`${service}.StrategyDeviceList`, { id });
      host.cloudStrategyStateChange(deviceList.map(tripleOf));
      if (service === 'vas.protect') await switchDetectionOn(strategyInfo, deviceList);
    } catch {
      const { deviceId, ...rest } = deviceFields(bought);
      if (deviceId) host.cloudStrategyStateChange([{ deviceId, ...rest }]);
    }
  };

/** Some plans bring AI detection, and some cameras can do it. */
async function switchDetectionOn({ rightList = [] }: Plan['strategyInfo'], devices: Plan['deviceList']) {
  const able = devices.filter(({ velkaroPaasFlag }) => velkaroPaasFlag === true);
  if (able.length === 0 || !rightList.includes('humanAlarmStrategy')) return;
  await Post('vas.protect.SetDeviceAbilityBatch', { deviceInfoList: able.map(tripleOf) });
}

const tripleOf = ({ deviceId, channelId, productId }: DeviceTriple) => ({ deviceId, channelId, productId });
