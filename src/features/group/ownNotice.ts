import type { IotNotice } from '../../core/bridge/iotNotices';
import { appStore } from '../../core/shell/deviceApp';

/** What the launched group reports about itself. Alarms are the host's to show. */
export function isOwnNotice({ pid, did, msgDeviceId, alert, aps }: IotNotice) {
  const { productId, deviceId } = appStore.getState().app.extendParam;
  const isNamed = String(pid) === String(productId) && String(did) === String(deviceId);
  const isMeant = Boolean(productId) && String(msgDeviceId) === String(deviceId);
  return (isNamed || isMeant) && !alert && !aps?.alert;
}
