import { panelLanguage } from '../../src/core/language/languages';
import { configurationOf, type Product } from '../products/product';
import { products } from '../products/products';
import { deviceOf, rightsOf } from './devices';
import type { CloudCalls, CloudState } from './family';
import { ownerOf } from './people';
import { refuse } from './refuse';

type DeviceId = { deviceId: string };
type Properties = Record<string, unknown>;

const refused = { parameters: 10003, deviceGone: 12100, offline: 13002 };

const productAt = (cid = ''): Product => products[cid] ?? refuse(refused.parameters);

/** A device of the account's own, or one that is still shared with it. */
function heldDevice(deviceId: string, state: CloudState) {
  const device = deviceOf(deviceId, state);
  return device.owner && !rightsOf(deviceId, state) ? refuse(refused.deviceGone) : device;
}

/** What goes on to the device itself needs one that is there. */
function reach(deviceId: string, state: CloudState) {
  if (heldDevice(deviceId, state).status === 'offline') {
    refuse(refused.offline, { desc: 'The device is offline.' });
  }
}

/** What the panel is made of, and what the cloud knows of its device. */
const managing: CloudCalls = {
  'iot.manager.GetAppConfigContent': ({ appConfigId }: { appConfigId: string }) =>
    configurationOf(productAt(appConfigId)),

  'iot.manager.ServiceModelGet': ({ deviceId }: DeviceId, state) => {
    const { services, events } = productAt(heldDevice(deviceId, state).cid).thingModel;
    return { properties: [], services, events };
  },

  'iot.manager.QueryProductPermission': ({ deviceId }: DeviceId, state) => {
    const { cid, owner } = heldDevice(deviceId, state);
    return {
      sharedCategories: owner ? rightsOf(deviceId, state)?.split(',') : ['all'],
      permissionGroups: [{ permissionCategories: productAt(cid).rights ?? [] }],
    };
  },

  'iot.manager.GetDeviceDetailInfo': ({ deviceId }: DeviceId, state, { phone }) => {
    const device = heldDevice(deviceId, state);
    const { name, deviceModelName, icon, status = 'online', owner, properties = {}, ssid } = device;
    const { nickname, userIcon } = ownerOf(device, state);
    return {
      deviceId,
      name,
      productModel: deviceModelName,
      productIcon: icon,
      status,
      shareStatus: owner ? 'share' : 'bind',
      shareFunction: rightsOf(deviceId, state),
      ownerNickname: nickname,
      ownerUserIcon: userIcon,
      version: device.version,
      canBeUpgrade: Boolean(device.newer),
      wifiInfo: { ssid },
      properties,
      subDevices: [],
      serviceList: productAt(device.cid).functions?.map(({ name, picture, link, corner }) => ({
        name: name[panelLanguage(phone.language) === 'zh_CN' ? 1 : 0],
        icon: `https://pictures.standin.test/${picture}.png`,
        route: `quvo://${link}?deviceId=${deviceId}`,
        corner,
      })),
      ...productAt(device.cid).details,
    };
  },

  'iot.manager.GetDeviceVersion': ({ deviceId }: DeviceId, state) => {
    const { version, newer } = heldDevice(deviceId, state);
    const file = { packageUrl: `https://firmware.standin.test/${newer?.version}`, packageType: 'full' };
    return { version, canBeUpgrade: Boolean(newer), upgradeGeneralInfo: newer && { ...newer, ...file } };
  },

  'iot.manager.VoicePackageGet': ({ deviceId }: DeviceId, state) => ({
    voicePackages: productAt(heldDevice(deviceId, state).cid).voices ?? [],
  }),

  'iot.manager.ModifyDeviceName': ({ deviceId, name }: DeviceId & { name: string }, state) => {
    if (!name) refuse(refused.parameters);
    heldDevice(deviceId, state).name = name;
  },

  'iot.manager.UnbindDevice': ({ deviceId }: DeviceId, state) => {
    const device = deviceOf(deviceId, state);
    if (device.owner) refuse(refused.parameters, { desc: 'Only its owner can give the device up.' });
    state.devices.splice(state.devices.indexOf(device), 1);
  },

  'iot.manager.ResetDevice': ({ deviceId }: DeviceId, state, { devices }) => {
    reach(deviceId, state);
    devices.write(deviceId, productAt(deviceOf(deviceId, state).cid).values);
  },
};

/** What the cloud passes on to the device. */
const controlling: CloudCalls = {
  'iot.control.GetProperties': (
    { deviceId, properties }: DeviceId & { properties: string[] },
    state,
    { devices },
  ) => {
    reach(deviceId, state);
    return { properties: devices.read(deviceId, properties) };
  },

  'iot.control.SetProperties': (
    { deviceId, properties }: DeviceId & { properties: Properties },
    state,
    { devices },
  ) => {
    reach(deviceId, state);
    devices.tell(deviceId, properties);
  },

  'iot.control.SetService': (
    { deviceId, service, inputData }: DeviceId & { service: string; inputData: Properties },
    state,
    { devices },
  ) => {
    reach(deviceId, state);
    return { outputData: devices.call(deviceId, service, inputData) };
  },

  'iot.control.transfer': (
    { deviceId, url, content }: DeviceId & { url: string; content: Properties },
    state,
    { devices },
  ) => {
    reach(deviceId, state);
    return devices.command(deviceId, url, content) ?? refuse(refused.parameters);
  },
};

export const calls: CloudCalls = { ...managing, ...controlling };
