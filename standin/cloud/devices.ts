/*
 * Tells the app about single devices, out of the `devices` drawer of the cloud's state. `deviceOf`
 * ends a call when the id is empty or unknown, while the list calls answer with an empty list
 * instead. Records leave through `recordOf`, which drops the fields that stay out of the answers,
 * or through `listedRecordOf`, which renames one as well.
 */
import { type Device, deviceList } from '../deviceList';
import { account } from '../phoneSettings';
import { products } from '../products/products';
import type { CloudCalls, CloudState } from './family';
import { ownerOf } from './people';
import { refuse } from './refuse';

type DeviceId = { deviceId: string };

const refused = { parameters: 10003, deviceGone: 12100 };

/** The one list of devices: the host's home screen, the panels and the plans look at it too. */
export const firstDay = (): Device[] =>
  deviceList.map((device) => structuredClone({ properties: products[device.cid ?? '']?.values, ...device }));

export const calls: CloudCalls = {
  'device.info.BasicInfoGet': ({ deviceId }: DeviceId, state) => {
    const device = deviceOf(deviceId, state);
    const { nickname, userIcon } = ownerOf(device, state);
    // `rules` is undefined unless `shares.given` has an entry that names both this device and the
    // account.
    return {
      ...recordOf(device),
      ownerNickname: nickname,
      ownerUserIcon: userIcon,
      rules: rightsOf(deviceId, state),
    };
  },

  'device.list.DeviceDetailsInfoGetByDeviceId': ({ deviceId }: DeviceId, { devices }) => ({
    deviceList: devices
      .filter((device) => device.deviceId === deviceId && !device.isDeviceBluetooth)
      .map(recordOf),
  }),

  'device.list.BindBluetoothDeviceBasicListGet': ({ deviceId }: DeviceId, { devices }) => ({
    deviceList: devices
      .filter((device) => device.deviceId === deviceId && device.isDeviceBluetooth)
      .map(listedRecordOf),
  }),

  'client.config.IntroductionInfosGetByLanguageModel': (
    { deviceModelName }: { deviceModelName: string },
    { devices },
  ) => ({
    images: devices
      .filter((device) => device.deviceModelName === deviceModelName)
      .map(({ icon }) => ({ imageName: 'WifiModeFinishDeviceImage', imageURI: icon })),
  }),
};

export function deviceOf(deviceId: string, { devices }: CloudState): Device {
  // An empty id ends with another code than one that finds nothing: '' gives 10003, an id that is
  // not in the list gives 12100.
  if (!deviceId) refuse(refused.parameters, { desc: 'No device was named' });
  return devices.find((device) => device.deviceId === deviceId) ?? refuse(refused.deviceGone);
}

/** A device as most calls tell it; some lists call the name differently. */
const recordOf = ({
  owner,
  abilities,
  properties,
  cid,
  onMobileData,
  foreign,
  version,
  newer,
  upgrade,
  flaw,
  ssid,
  ...record
}: Device) => record;

/**
 * The name moves rather than doubles: { deviceId, name: 'Hall' } becomes { deviceId, deviceName:
 * 'Hall' }. A caller that needs both has to add `name` again, as `listedIn` does.
 */
export function listedRecordOf(device: Device) {
  const { name, ...record } = recordOf(device);
  return { ...record, deviceName: name };
}

/** What the account may do with a device that it borrows. */
export const rightsOf = (deviceId: string, { shares }: CloudState) =>
  shares.given.find((share) => share.deviceId === deviceId && share.userId === account.userId)?.functions;
