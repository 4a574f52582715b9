import { wasLost } from '../../../../core/screen/failures';
import { lookUntil } from '../../../../core/screen/lookUntil';
import { deviceCalls } from '../../deviceCalls';
import { panelStore } from '../../panel';
import { type DeviceVersion, panelApi } from '../../panelApi';
import { entryOf } from '../../thingModel';

/** How far a device is with its new firmware: it loads a part, and then installs it. */
export interface Progress {
  percent: number;
  isInstalling?: boolean;
  /** Nothing is under way, or not yet. */
  isIdle?: boolean;
}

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
  onProgress: (progress: Progress) => void;
  onDone: (version: DeviceVersion) => void;
  onFailed: () => void;
  /** Nobody knows how it has gone on. */
  onLost: () => void;
}

/**
 * Follows a device to its new firmware: it is there once the cloud offers none. Gives what ends the following; whatever
 * is answered after that comes too late.
 */
export function followUpgrade({ onProgress, onDone, onFailed, onLost }: Followers) {
  let isOver = false;
  const stopLooking = lookUntil({
    period: 5000,
    patience: 900_000,
    async look() {
      const [version, progress] = await Promise.allSettled([panelApi.getVersion(), readProgress()]);
      if (isOver) return;
      if (version.status === 'fulfilled' && version.value.canBeUpgrade === false) {
        stop();
        return onDone(version.value);
      }
      if (progress.status === 'rejected') throw progress.reason;
      // A device that is still to begin, or between two steps, says that it is idle.
      if (!progress.value.isIdle || progress.value.isInstalling) onProgress(progress.value);
      if (version.status === 'rejected') throw version.reason;
    },
    // A phone without a network learns nothing of the device.
    onLate: (reason) => (reason && wasLost(reason) ? onLost() : onFailed()),
  });
  return stop;

  function stop() {
    isOver = true;
    stopLooking();
  }
}

const charging = 3;
const leastPower = 15;

/** What keeps a device from taking new firmware. One without a battery has nothing of that. */
export async function whyNotNow() {
  const { properties = {} } = await panelApi.getDevice();
  const known = panelStore.getState().panel.thingModel.properties;
  const told = (name: string) => Number.parseInt(String(properties[entryOf(known, name)?.ref ?? '']), 10);
  if (entryOf(known, 'work_status') && told('work_status') !== charging) return 'info_pleaseCharge';
  return told('power') < leastPower ? 'info_lowBatteryCharge' : undefined;
}
