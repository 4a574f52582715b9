import type { Device } from '../../deviceList';
import type { CloudState } from '../family';

export interface CameraKey {
  deviceId: string;
  channelId?: string;
}

/** A camera that a plan can cover. One with several lenses takes a seat for each. */
export interface Camera {
  key: string;
  device: Device;
  channelId: string;
  name: string;
  lenses: { channelId: string; channelName: string }[];
}

/** The user's own cameras. Each of a recorder's is one of its own. */
export const camerasIn = ({ devices }: CloudState): Camera[] =>
  devices.flatMap((device) => {
    const { deviceId, name, catalog, channelList = [], multiView, owner } = device;
    if (owner) return [];
    if (catalog === 'NVR') {
      return channelList.map(({ channelId, channelName }) => ({
        key: `${deviceId}_${channelId}`,
        device,
        channelId,
        name: channelName,
        lenses: [],
      }));
    }
    if (catalog !== 'IPC') return [];
    return [{ key: `${deviceId}_0`, device, channelId: '0', name, lenses: multiView ? channelList : [] }];
  });

/** Whatever channel of a camera is named, it is one camera; only a recorder has several. */
export function cameraOf({ deviceId, channelId }: CameraKey, state: CloudState) {
  const own = camerasIn(state).filter(({ device }) => device.deviceId === deviceId);
  return own.find((camera) => camera.channelId === channelId) ?? own[0];
}

export const seatsOf = ({ lenses }: Camera) => lenses.length || 1;

/** Each lens is told as an entry of its own. */
export function told<More extends object>({ device, channelId, name, lenses }: Camera, more: More) {
  const camera = {
    deviceId: device.deviceId,
    channelId,
    deviceName: name,
    deviceModelPic: device.icon,
    velkaroPaasFlag: !device.foreign,
    fourBall: Boolean(device.onMobileData),
    ...more,
  };
  return lenses.length > 0 ? lenses.map((lens) => ({ ...camera, ...lens, isMultiCamera: true })) : [camera];
}
