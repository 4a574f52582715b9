import { type DevicePostOptions, Post } from '../../core/cloud/devicePost';
import { requireField } from '../../core/cloud/requireField';
import type { Texts } from '../../core/language/texts';
import type { Permissions } from './rights';
import type { PageTemplate } from './template';
import type { ThingModel } from './thingModel';

/** What the cloud knows of the device, whether that is there or not. */
export interface DeviceDetail {
  name: string;
  /** "online", or any other word where it cannot be reached. */
  status: string;
  /** "share" for somebody else's device. */
  shareStatus: string;
  /** What its owner lets a guest do. */
  shareFunction?: string;
  ownerNickname?: string;
  ownerUserIcon?: string;
  productIcon?: string;
  productModel?: string;
  version?: string;
  canBeUpgrade?: boolean;
  wifiInfo?: { ssid?: string };
  communication?: string;
  /** The values that the cloud heard last, by ref. */
  properties?: Record<string, unknown>;
  /** What holds for every device of its kind. */
  productProperties?: {
    /** For how many hours each wearing part of a robot lasts. */
    saveDays?: Record<string, number | string | undefined>;
  };
  serviceList?: DeviceFunction[];
}

/** Something that can be done with the device on a page of the host. */
export interface DeviceFunction {
  name: string;
  /** The address of its picture. */
  icon?: string;
  /** The request that opens the page. */
  route: string;
  /** A word or number that marks it. */
  corner?: string;
}

export interface DeviceVersion {
  version?: string;
  canBeUpgrade?: boolean;
  /** The newer firmware, where there is one. */
  upgradeGeneralInfo?: { version?: string; attention?: string; packageUrl?: string; packageType?: string };
}

/** A language that a device can speak, in the voice of its maker. */
export interface Voice {
  id: string | number;
  name: string;
  fileUrl: string;
}

export const panelApi = {
  async getConfiguration(appConfigId: unknown) {
    const content = await Post<{
      multiLanguageContent?: Record<string, Texts>;
      pageTemplateContent?: PageTemplate;
      modelJsonContent?: Partial<ThingModel>;
    }>('v1/iot.manager.GetAppConfigContent', { appConfigId });
    return requireField(content, 'pageTemplateContent');
  },
  getThingModel: () => Post<Partial<ThingModel>>('v1/iot.manager.ServiceModelGet'),
  getPermissions: () =>
    Post<Permissions>('v1/iot.manager.QueryProductPermission', {}, { networkToast: false }),
  async getDevice(options?: DevicePostOptions) {
    const path = 'v1/iot.manager.GetDeviceDetailInfo';
    const device = await Post<DeviceDetail>(path, { needSubDevices: 1 }, options);
    return requireField(device, 'status');
  },
  getVersion: async () =>
    requireField(await Post<DeviceVersion>('v1/iot.manager.GetDeviceVersion'), 'version'),
  renameDevice: (name: string) => Post('v1/iot.manager.ModifyDeviceName', { name }),
  /** An owner gives the device up. */
  unbindDevice: () => Post('v1/iot.manager.UnbindDevice'),
  /** A guest gives back what was shared. */
  returnDevice: (userId: string) =>
    Post('v1/iot.share.DeleteShareDevice', { shareInfos: [{ accountType: 'userId', account: userId }] }),
  /** None where the cloud has none for the product. */
  getVoices: async () =>
    (await Post<{ voicePackages?: Voice[] } | undefined>('v1/iot.manager.VoicePackageGet'))?.voicePackages ??
    [],
  /** What a service has put out last, without calling it. */
  getService: (service: string) =>
    Post<{ outputData?: Record<string, unknown> }>('v1/iot.control.GetService', { service }),
  resetDevice: () => Post('v1/iot.manager.ResetDevice', { service: '', inputData: {} }),
};
