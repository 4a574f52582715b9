import type { DeviceInfo } from './records';
import { isAlarmHub } from './rights';

/** The picture of a device, and what stands in for it. */
export function pictureOf(info: DeviceInfo, uri?: string) {
  if (uri) return { uri, glyph: kindOf(info).glyph };
  return kindOf(info);
}

function kindOf(info: DeviceInfo) {
  if (isAlarmHub(info)) return { name: 'defaultDeviceHub', glyph: 'alarmHub' };
  if (Number(info.channelNum) > 1) return { name: 'defaultNVR', glyph: 'recorder' };
  return { name: 'defaultDevicePNG', glyph: 'camera' };
}
