/*
 * Chooses between a device's own picture and a named default, with a glyph from its kind in both
 * cases.
 */
import type { Picture } from '../../device/shares/share';
import type { DeviceInfo } from './records';
import { isAlarmHub } from './rights';

/** The picture of a device: its own, or that of its kind. */
export function pictureOf(info: DeviceInfo, uri?: string) {
  const { name, glyph } = kindOf(info);
  return uri ? { uri, glyph } : { name, glyph };
}

/**
 * The first match wins, so an alarm hub with several channels is still drawn as a hub.
 */
function kindOf(info: DeviceInfo): Picture {
  if (info.productId) return { name: 'defaultDevicePNG', glyph: 'power' };
  if (info.isDeviceBluetooth) return { name: 'defaultDevicePNG', glyph: 'unlocked' };
  if (isAlarmHub(info)) return { name: 'defaultDeviceHub', glyph: 'alarmHub' };
  // A missing number becomes NaN, which is not above 1.
  if (Number(info.channelNum) > 1) return { name: 'defaultNVR', glyph: 'recorder' };
  return { name: 'defaultDevicePNG', glyph: 'camera' };
}
