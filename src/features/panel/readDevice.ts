import { replyCodes } from '../../core/cloud/replyCodes';
import { failureOf } from '../../core/screen/failures';
import { model, storeOf } from '../../core/shell/store';
import { isGuest, isOnline, isOnlineNow, panelStore } from './panel';
import { type DeviceDetail, panelApi } from './panelApi';
import { seldom } from './seldom';
import { valuesStore } from './values';

/** Takes in what the cloud tells of the device. Rules know some of it under keys of their own. */
export function takeDevice(device?: DeviceDetail) {
  if (!device) throw new Error('The cloud told nothing of the device');
  panelStore.dispatch.panel.update({ device, isGone: false });
  valuesStore.dispatch.values.take({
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

/** The cloud knows nothing of the device any more, or lets the user have it no longer. */
export const isGone = (reason: unknown) => failureOf(reason).code === replyCodes.deviceGone;

interface Question {
  /** The device itself has just been heard. */
  hasJustReported?: boolean;
  /** Nobody waits for the answer, or is told that there was none. */
  isQuiet?: boolean;
}

const deviceReading = model({
  state: {},
  effects: () => {
    let asking: Promise<void> | undefined;
    let isOld = false;
    /** It may have left or come back long before it was asked about. */
    let isLate = false;

    async function ask(isQuiet: boolean) {
      do {
        isOld = false;
        if (!panelStore.getState().panel.permissions) readPermissions().catch(() => undefined);
        const device = await panelApi.getDevice({ networkToast: !isQuiet });
        const wasOnline = isOnlineNow();
        takeDevice(device);
        if (isOnlineNow() !== wasOnline) {
          panelStore.dispatch.panel.update({ leftAt: wasOnline && !isLate ? Date.now() : undefined });
          // What it told before it left is old, and what it was asked for meanwhile has had no answer.
          valuesStore.dispatch.values.readAgain();
        }
        isLate = false;
      } while (isOld);
    }

    function readDevice({ hasJustReported = false, isQuiet = false }: Question = {}): Promise<void> {
      isOld = true;
      isLate ||= !hasJustReported;
      asking ??= ask(isQuiet)
        .catch((reason) => {
          if (isGone(reason)) panelStore.dispatch.panel.update({ isGone: true });
          throw reason;
        })
        .finally(() => {
          asking = undefined;
        });
      return asking;
    }

    /** Whether it has reported something since it was last asked about for that. */
    let hasReported = false;
    const reading = seldom(() => {
      const hasJustReported = hasReported;
      hasReported = false;
      return readDevice({ hasJustReported });
    });

    return {
      /** Asks what the cloud knows of the device by now: one question at a time, and one more for all who ask meanwhile. */
      readDevice,

      /** Asks about a device that has reported something, which it may do many times a second. */
      readAfterReport() {
        hasReported = true;
        reading.want();
      },

      /** Asks about one that could not be reached. Where the panel shows it as there, it may have left unheard. */
      readAfterMiss() {
        if (isOnlineNow()) reading.want();
      },

      stopReading: () => reading.stop(),
    };
  },
});

const { dispatch } = storeOf({ deviceReading });

export const readDevice = (question?: Question) => dispatch.deviceReading.readDevice(question);
export const readAfterReport = () => dispatch.deviceReading.readAfterReport();
export const readAfterMiss = () => dispatch.deviceReading.readAfterMiss();
export const stopReading = () => dispatch.deviceReading.stopReading();
