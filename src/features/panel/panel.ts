import { appStore } from '../../core/shell/deviceApp';
import { model, storeOf } from '../../core/shell/store';
import { type DeviceDetail, panelApi } from './panelApi';
import type { Permissions } from './rights';
import type { PageTemplate } from './template';
import { joined, type ThingModel } from './thingModel';

/** How far a device is with its new firmware: it loads a part, and then installs it. */
export interface Progress {
  percent: number;
  isInstalling?: boolean;
  /** Nothing is under way, or not yet. */
  isIdle?: boolean;
}

/** A card that is being formatted. */
export interface Formatting {
  /** What was free on it before, in GB. */
  free: number;
  /** In ms. */
  begunAt: number;
}

interface Panel {
  template: PageTemplate;
  thingModel: ThingModel;
  /** Missing until the cloud has told of it, before any screen is there. */
  device: DeviceDetail;
  /** The cloud has said that the user has it no longer. */
  isGone?: boolean;
  /** When it left the network, in ms, where this phone was there to see it. */
  leftAt?: number;
  permissions?: Permissions;
  /** There while it gets new firmware, as far as this phone knows. */
  upgrade?: Progress;
  /** The same while its memory card is being formatted. */
  formatting?: Formatting;
}

/** What a product's panel is made of, and the device that it controls. */
const panel = model({
  state: {
    template: {},
    thingModel: joined(),
    device: { name: '', status: 'online', shareStatus: 'bind' },
  } as Panel,
  effects: ({ getState, update }) => {
    let asking: Promise<void> | undefined;
    return {
      /** The template brings a part of its product's model, and the cloud the rest: late, or only at another try. */
      completeModel() {
        asking ??= panelApi.getThingModel().then(
          (rest) => update({ thingModel: joined(getState().thingModel, rest) }),
          (reason) => {
            asking = undefined;
            throw reason;
          },
        );
        return asking;
      },
    };
  },
});

export const panelStore = storeOf({ panel });

export const template = () => panelStore.getState().panel.template;
export const thingModel = () => panelStore.getState().panel.thingModel;

export const isOnline = ({ status }: DeviceDetail) => status === 'online';

/** Whether it is online, for what is no component. */
export const isOnlineNow = () => isOnline(panelStore.getState().panel.device);

/** Somebody who has the device from its owner. */
export const isGuest = ({ shareStatus }: DeviceDetail) => shareStatus === 'share';

/** Newer firmware is offered, and the device is there to take it. */
export const hasNewFirmware = (device: DeviceDetail) => Boolean(device.canBeUpgrade) && isOnline(device);

/** All that is known of it, which comes anew with each notice. Most want to know one thing of it only. */
export const useDevice = () => panelStore.useStore(({ panel }) => panel.device);
export const useOnline = () => panelStore.useStore(({ panel }) => isOnline(panel.device));
export const useGuest = () => panelStore.useStore(({ panel }) => isGuest(panel.device));

/** By which the cloud and the host know the device. */
export function launchedDevice() {
  const { deviceId, productId } = appStore.getState().app.extendParam;
  return { deviceId, productId };
}
