import { model, storeOf } from '../../core/shell/store';
import { isGuest, isOnline, isOnlineNow, panelStore } from './panel';
import { type DeviceDetail, panelApi } from './panelApi';
import { valuesStore } from './values';

/** Takes in what the cloud tells of the device. Rules know some of it under keys of their own. */
export function takeDevice(device?: DeviceDetail) {
  if (!device) throw new Error('The cloud told nothing of the device');
  panelStore.dispatch.panel.update({ device });
  valuesStore.dispatch.values.store({
    DeviceState: isOnline(device) ? '1' : '0',
    Role: isGuest(device) ? '1' : '0',
    'DeviceInfo.deviceName': device.name,
    'DeviceInfo.deviceVersion': device.version,
  });
}

/** What a guest may do must be known sooner or later; until then they can do little. */
export async function readPermissions() {
  panelStore.dispatch.panel.update({ permissions: await panelApi.getPermissions() });
}

const deviceReading = model({
  state: {},
  effects: () => {
    let asking: Promise<void> | undefined;
    let isOld = false;
    /** It may have left or come back long before it was asked about. */
    let isLate = false;

    async function ask() {
      do {
        isOld = false;
        if (!panelStore.getState().panel.permissions) readPermissions().catch(() => undefined);
        const device = await panelApi.getDevice();
        const wasOnline = isOnlineNow();
        takeDevice(device);
        if (isOnlineNow() !== wasOnline) {
          panelStore.dispatch.panel.update({ leftAt: wasOnline && !isLate ? Date.now() : undefined });
          // What it told before it left is old, and what it was asked for meanwhile has had no answer.
          valuesStore.dispatch.values.checkAll();
        }
        isLate = false;
      } while (isOld);
    }

    return {
      /** Asks what the cloud knows of the device by now: one question at a time, and one more for all who ask meanwhile. */
      readDevice({ hasJustReported = false } = {}): Promise<void> {
        isOld = true;
        isLate ||= !hasJustReported;
        asking ??= ask().finally(() => {
          asking = undefined;
        });
        return asking;
      },
    };
  },
});

const { dispatch } = storeOf({ deviceReading });

export const readDevice = (why?: { hasJustReported: boolean }) => dispatch.deviceReading.readDevice(why);
