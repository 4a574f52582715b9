import type { PlainText } from '../../../service/texts';
import type { LensReport, PastReport, Verdict } from './records';

/** What kept an inspection from seeing more, the reason that explains the others. */
export type Cause =
  'offline' | 'unauthorized' | 'privacy' | 'undecoded' | 'network' | 'storage' | 'storageOff';

/** What was found, by check, and whether the live picture could be looked at. */
interface Findings {
  states: Record<string, unknown>;
  sawLiveView: boolean;
}

const tests: Record<Cause, (found: Findings) => boolean> = {
  offline: has('devStatus', 1),
  unauthorized: ({ sawLiveView }) => !sawLiveView,
  privacy: has('privacyMask', 1),
  undecoded: has('cloudDecode', 1),
  network: has('networkStatus', 1),
  storage: has('storage', 1, 2),
  storageOff: has('storage', 3),
};

function has(type: string, ...states: number[]) {
  return ({ states: found }: Findings) => states.includes(Number(found[type] ?? 0));
}

/** A report asks first whether it could see anything; in the history that comes last. */
const inReport: Cause[] = [
  'offline',
  'unauthorized',
  'privacy',
  'undecoded',
  'network',
  'storage',
  'storageOff',
];
const inHistory: Cause[] = [
  'offline',
  'privacy',
  'undecoded',
  'network',
  'storage',
  'storageOff',
  'unauthorized',
];

const firstOf = (order: Cause[], found: Findings) => order.find((cause) => tests[cause](found));

/** Nothing where the lens was not inspected at all. */
export function outcomeOf({ inspectResult, authStatus, inspectionResult }: LensReport) {
  if (!inspectResult) return undefined;
  const states = Object.fromEntries(inspectResult.map(({ type, status }) => [type, status]));
  const sawLiveView = authStatus !== 'off' || inspectResult.some(({ category }) => category === 'picture');
  return firstOf(inReport, { states, sawLiveView }) ?? inspectionResult;
}

export type Outcome = Cause | Verdict;

/** A report whose findings cannot be read keeps its verdict. */
export function pastOutcomeOf({ reportJson, authStatus, inspectionResult }: PastReport): Outcome {
  const states = statesIn(reportJson);
  if (!states) return inspectionResult;
  return firstOf(inHistory, { states, sawLiveView: authStatus !== 'off' }) ?? inspectionResult;
}

function statesIn(reportJson = '') {
  try {
    const states = JSON.parse(reportJson);
    return typeof states === 'object' ? (states as Record<string, unknown> | null) : null;
  } catch {
    return null;
  }
}

interface CauseLook {
  text: PlainText;
  /** Among the module's pictures: a small one for lists, a large one in place of what the camera sees. */
  small: string;
  large: string;
}

export const causeLooks: Record<Cause, CauseLook> = {
  offline: { text: 'inspection.detail.report.device', small: 'offlineMini', large: 'offline' },
  unauthorized: {
    text: 'inspection.detail.report.premission',
    small: 'noPromission',
    large: 'bigNoPromission',
  },
  privacy: { text: 'inspection.detail.report.privacy', small: 'private', large: 'bigPrivate' },
  undecoded: { text: 'inspection.detail.report.secret', small: 'noCloudDecode', large: 'bigNoCloudDecode' },
  network: { text: 'service.abormal.networkStatus', small: 'noNetwork', large: 'bigNoWifi' },
  storage: { text: 'service.abormal.storage', small: 'noStorage', large: 'bigNoStorage' },
  storageOff: {
    text: 'inspection.storage1.resolved',
    small: 'noStorageService',
    large: 'bigNoStorageService',
  },
};

export const isCause = (outcome: Outcome | undefined): outcome is Cause =>
  outcome !== undefined && outcome in causeLooks;
