import { jsonIn } from '../../../core/shell/json';
import type { PictureName } from '../../../pictures/names';
import { colors } from '../../../service/colors';
import type { PlainText } from '../../../service/texts';
import type { LensReport, PastReport } from './records';

/** What was found, by check, and whether the live picture could be looked at. */
interface Findings {
  states: object;
  sawLiveView: boolean;
}

/** What kept an inspection from seeing more. The first one explains the others. */
const signs = {
  offline: has('devStatus', 1),
  unauthorized: ({ sawLiveView }: Findings) => !sawLiveView,
  privacy: has('privacyMask', 1),
  undecoded: has('cloudDecode', 1),
  network: has('networkStatus', 1),
  storage: has('storage', 1, 2),
  storageOff: has('storage', 3),
};

function has(type: string, ...faults: number[]) {
  return ({ states }: Findings) => faults.includes(Number((states as Record<string, unknown>)[type]));
}

export type Cause = keyof typeof signs;

const causeIn = (found: Findings) => (Object.keys(signs) as Cause[]).find((cause) => signs[cause](found));

/** Nothing where the lens was not inspected at all. */
export function outcomeOf({ inspectResult, authStatus, inspectionResult }: LensReport) {
  if (!inspectResult) return undefined;
  const states = Object.fromEntries(inspectResult.map(({ type, status }) => [type, status]));
  const sawLiveView = authStatus !== 'off' || inspectResult.some(({ category }) => category === 'picture');
  return causeIn({ states, sawLiveView }) ?? inspectionResult;
}

/** In the history, anything else explains more than that the live picture was not seen. */
export function pastOutcomeOf({ reportJson, authStatus, inspectionResult }: PastReport) {
  const states = jsonIn(reportJson);
  // Its verdict is all that is known of it.
  if (!states) return inspectionResult;
  const unseen = authStatus === 'off' ? 'unauthorized' : undefined;
  return causeIn({ states, sawLiveView: true }) ?? unseen ?? inspectionResult;
}

/** How a report is told as a whole. */
export const verdictLooks = {
  normal: { text: 'inspection.list.report.normal', color: colors.success },
  abnormal: { text: 'inspection.list.report.unnormal', color: colors.error },
} as const;

interface CauseLook {
  text: PlainText;
  /** Among the module's pictures: a small one for lists, a large one in place of what the camera sees. */
  small: PictureName;
  large: PictureName;
}

export const causeLooks: Record<Cause, CauseLook> = {
  offline: {
    text: 'inspection.detail.report.device',
    small: 'offlineMini',
    large: 'offline',
  },
  unauthorized: {
    text: 'inspection.detail.report.premission',
    small: 'noPromission',
    large: 'bigNoPromission',
  },
  privacy: {
    text: 'inspection.detail.report.privacy',
    small: 'private',
    large: 'bigPrivate',
  },
  undecoded: {
    text: 'inspection.detail.report.secret',
    small: 'noCloudDecode',
    large: 'bigNoCloudDecode',
  },
  network: {
    text: 'service.abormal.networkStatus',
    small: 'noNetwork',
    large: 'bigNoWifi',
  },
  storage: {
    text: 'service.abormal.storage',
    small: 'noStorage',
    large: 'bigNoStorage',
  },
  storageOff: {
    text: 'inspection.storage1.resolved',
    small: 'noStorageService',
    large: 'bigNoStorageService',
  },
};

export const isCause = (outcome: string | undefined): outcome is Cause =>
  outcome !== undefined && outcome in causeLooks;
