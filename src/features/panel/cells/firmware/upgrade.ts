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

const period = 5000;
const timeLimit = 900_000;
const mostFailures = 10;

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
}

/**
 * Follows a device to its new firmware: it is there once the cloud offers none. Gives what ends the following; whatever
 * is answered after that comes too late.
 */
export function followUpgrade({ onProgress, onDone, onFailed }: Followers) {
  let isOver = false;
  let failures = 0;
  const timer = setInterval(look, period);
  const limit = setTimeout(() => end(onFailed), timeLimit);
  look();
  return stop;

  function stop() {
    isOver = true;
    clearInterval(timer);
    clearTimeout(limit);
  }

  function end(tell: () => void) {
    if (isOver) return;
    stop();
    tell();
  }

  function look() {
    readProgress().then(
      (progress) => {
        // A device that is still to begin, or between two steps, says that it is idle.
        if (!isOver && (!progress.isIdle || progress.isInstalling)) onProgress(progress);
      },
      () => {
        if (++failures === mostFailures) end(onFailed);
      },
    );
    panelApi.getVersion().then(
      (version) => {
        if (version.canBeUpgrade === false) end(() => onDone(version));
      },
      () => undefined,
    );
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
