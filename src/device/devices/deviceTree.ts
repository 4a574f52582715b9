/** A device with what belongs to it, or one of these: a channel of a recorder, an accessory of an alarm hub. */
export interface TreeDevice {
  deviceId?: string;
  productId?: string;
  deviceType?: string;
  channelId?: string;
  apId?: string;
  deviceName?: string;
  channelName?: string;
  apName?: string;
  /** What the details of a room call it. */
  name?: string;
  icon?: string;
  status?: string;
  catalog?: string;
  /** Present on a camera with several lenses, whatever its value. */
  multiView?: unknown;
  channelList?: TreeDevice[];
  apList?: TreeDevice[];
  /** May be chosen where devices are chosen. */
  supportSelect?: boolean;
}

const recorders = ['NVR', 'DVR', 'ZQRM', 'TS'];

export const nameOf = ({ deviceName, channelName, apName, name }: TreeDevice) =>
  deviceName || channelName || apName || name || '';

export const isOffline = ({ status }: TreeDevice) => status === 'offline';

/** Stands in for a device's picture. */
export function glyphOf({ apId, productId, catalog = '', apList = [] }: TreeDevice) {
  if (apId) return 'sensor';
  if (productId) return 'power';
  if (apList.length > 0) return 'alarmHub';
  return recorders.includes(catalog) ? 'recorder' : 'camera';
}

/** What unfolds under a device. The only channel of a camera is the camera itself. */
export function partsOf({ channelList = [], apList = [], catalog = '' }: TreeDevice): TreeDevice[] {
  const showsChannels = channelList.length > 1 || apList.length > 0 || recorders.includes(catalog);
  return showsChannels ? [...channelList, ...apList] : apList;
}

/** The lenses of one housing go together, so there is nothing to unfold. */
export const asOneView = <Device extends TreeDevice>(device: Device): Device =>
  'multiView' in device ? { ...device, channelList: undefined } : device;
