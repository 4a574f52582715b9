import { wasLost } from '../../../../core/screen/failures';
import { lookUntil } from '../../../../core/screen/lookUntil';
import { deviceCalls } from '../../deviceCalls';
import { type Progress, panelStore } from '../../panel';
import { type DeviceVersion, panelApi } from '../../panelApi';
import { entryOf } from '../../thingModel';

interface ProgressAnswer {
  status?: 'idle' | 'downloading' | 'upgrading';
  percent?: number | string;
}

export async function readProgress(): Promise<Progress> {
  const answer = await deviceCalls.tunnel<ProgressAnswer>('upgrade/process');
  const percent = Number.parseInt(String(answer.percent), 10) || 0;
  return {
    percent,
    isInstalling: answer.status === 'upgrading' || percent === 100,
    isIdle: answer.status === 'idle',
  };
}

interface Followers {
  /** Nobody has watched what it did lately. */
  wasUnseen: boolean;
  onProgress: (progress: Progress) => void;
  onDone: (version: DeviceVersion) => void;
  onFailed: () => void;
  /** Nobody knows how it has gone on. */
  onLost: () => void;
}

const period = 5000;
/** For how many looks a device may be idle after its restart before the cloud has heard of its new firmware. */
const mostIdleLooks = 120_000 / period;

/**
 * Follows a device to its new firmware: it is there once the cloud offers none. Gives what ends the following; whatever
 * is answered after that comes too late.
 */
export function followUpgrade({ wasUnseen, onProgress, onDone, onFailed, onLost }: Followers) {
  let isOver = false;
  let mayHaveRestarted = wasUnseen;
  let idleLooks = 0;
  const stopLooking = lookUntil({
    period,
    patience: 900_000,
    async look() {
      const [version, progress] = await Promise.allSettled([panelApi.getVersion(), readProgress()]);
      if (isOver) return;
      if (version.status === 'fulfilled' && version.value.canBeUpgrade === false) {
        stop();
        return onDone(version.value);
      }
      if (version.status === 'rejected') throw version.reason;
      // A device that restarts can't answer.
      if (progress.status === 'rejected') mayHaveRestarted = true;
      const isIdle = progress.status === 'fulfilled' && progress.value.isIdle && !progress.value.isInstalling;
      idleLooks = isIdle && mayHaveRestarted ? idleLooks + 1 : 0;
      if (idleLooks === mostIdleLooks) {
        stop();
        onFailed();
      }
      // One that is still to begin, or between two steps, says that it is idle.
      if (!isIdle) onProgress(progress.status === 'fulfilled' ? progress.value : restarting);
    },
    // A phone without a network learns nothing of the device.
    onLate: (reason) => (reason ? onLost() : onFailed()),
  });
  return stop;

  function stop() {
    isOver = true;
    stopLooking();
  }
}

const restarting: Progress = { percent: 100, isInstalling: true };

const charging = 3;
const leastPower = 15;

/** What keeps a device from taking new firmware. One without a battery never charges, whatever it calls its power. */
export async function whyNotNow() {
  await panelStore.dispatch.panel.completeModel().catch((reason) => {
    if (wasLost(reason)) throw reason;
  });
  const { properties = {} } = await panelApi.getDevice();
  const known = panelStore.getState().panel.thingModel.properties;
  const told = (name: string) => Number.parseInt(String(properties[entryOf(known, name)?.ref ?? '']), 10);
  if (!entryOf(known, 'work_status')) return undefined;
  if (told('work_status') !== charging) return 'info_pleaseCharge';
  return told('power') < leastPower ? 'info_lowBatteryCharge' : undefined;
}
