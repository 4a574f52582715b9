import type { DeviceTriple } from '../../../core/bridge/hostRecords';

/** One thing that an inspection has looked at. */
export interface Check {
  /** A key of the vocabulary in `checks.ts`, or one that the app does not know yet. */
  type: string;
  category: 'device' | 'picture';
  /** 0 where all is well. */
  status: number | string;
  /** A glyph of the cloud's choice. */
  icon?: string;
}

type Verdict = 'normal' | 'abnormal';

/** What an inspection says of one lens. */
export interface LensReport extends DeviceTriple {
  id: string;
  /** The inspection that it belongs to. */
  requestId: string;
  channelName?: string;
  deviceName?: string;
  /** "2024-03-05 07:08:09", as all moments here. */
  createTime?: string;
  inspectionResult: Verdict;
  authStatus: 'on' | 'off';
  inspectResult?: Check[];
  feedbackStatus?: string;
  /** The address of a picture that only the device's key opens. */
  bigImg?: string;
}

/** One inspection of a camera, with a report for each lens. */
export interface Run {
  reports: LensReport[];
  createTime: string;
  /** Opens the pictures of all lenses; there may be none. */
  readKey: () => Promise<string | undefined>;
}

/** One of the three inspections of today. */
export interface Round {
  reportType: 'notOpen' | 'noReport' | Verdict;
  /** When it runs, in seconds of the day. */
  timeTimp?: number;
  /** Once it has run. */
  run?: Run;
}

/** An inspection in the history. */
export interface PastReport {
  id: string;
  time?: string;
  inspectionResult: Verdict;
  authStatus: 'on' | 'off';
  /** JSON text of what was found, by check. */
  reportJson?: string;
  imgUrl?: string;
}

/** When one of the daily inspections runs. The cloud wants it back as it came. */
export interface RoundTime {
  index: number;
  timeType: 'am' | 'pm' | 'night';
  inspectTime: string;
  inspectMinute: string;
  timeTimp: number;
  switchStatus: 'on' | 'off';
}

/** A check that the user can switch, and set how strict it is. */
export interface DetectionItem {
  type: string;
  status: 'on' | 'off';
  sensitivity?: number;
  sensitivitySupport?: boolean;
}

export interface DetectionItems {
  device: DetectionItem[];
  picture: DetectionItem[];
}
