import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import type { AiSwitch } from './aiTypes';
import type { Counts } from './counts';

/** What the cloud may do for a camera. */
export interface CameraSwitches {
  /** It keeps what the camera records; nothing where it has not said so. */
  keeps?: boolean;
  ai: AiSwitch[];
}

/** How a product asks its cloud about them. */
export interface SwitchesApi {
  getSwitches: (camera: DeviceTriple) => Promise<CameraSwitches>;
  detect: (camera: DeviceTriple, aiType: string, on: boolean) => Promise<unknown>;
  /** How much of each kind the AI has found today. */
  getTodaysCounts: (camera: DeviceTriple) => Promise<Counts>;
}
