import { Post } from '../../core/cloud/devicePost';
import type { Texts } from '../../core/shell/texts';
import type { TemplateTheme } from '../../device/themes';

/** Something that a device has, does or reports: the app calls it by its identifier, the cloud by its ref. */
export interface ThingEntry {
  identifier: string;
  ref: string;
}

export interface ThingModel {
  properties: ThingEntry[];
  services: ThingEntry[];
  events: ThingEntry[];
}

/** The pages and rules from which a product's panel is made. */
export interface PageTemplate {
  theme?: TemplateTheme;
  pages: { pageId: string; type: string }[];
}

export interface DeviceDetail {
  name: string;
  status: string;
  shareStatus: string;
}

export const panelApi = {
  getConfiguration: (appConfigId: unknown) =>
    Post<{
      multiLanguageContent?: Record<string, Texts>;
      pageTemplateContent: PageTemplate;
      modelJsonContent: ThingModel;
    }>('v1/iot.manager.GetAppConfigContent', { appConfigId }),
  getThingModel: () => Post<ThingModel>('v1/iot.manager.ServiceModelGet'),
  getPermissions: () => Post<object>('v1/iot.manager.QueryProductPermission'),
  getDevice: () => Post<DeviceDetail>('v1/iot.manager.GetDeviceDetailInfo', { needSubDevices: 1 }),
};
