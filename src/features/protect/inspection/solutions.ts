/*
 * Finds the advice that goes with a fault of an inspection. The check's type leads straight to an
 * entry of the table, but for storage the status is joined to it, so "storage" with status 3 looks
 * up "storage3". Where there is no entry, as for cloudDecode or for storage with status 0, the
 * answer is undefined, and the caller has to do without advice.
 */
import type { PlainText } from '../../../service/texts';

interface Solution {
  /**
   * May be left out, as it is for videoShake, so whoever shows a solution must manage without one.
   */
  title?: PlainText;
  steps: PlainText[];
  warning?: PlainText;
  /** The camera's settings help here. */
  opensSettings?: boolean;
}

/**
 * One object serves both storage1 and storage2, so a change here reaches both states.
 */
const brokenCard: Solution = {
  title: 'service.abormal.storage',
  steps: ['inspection.storage.resolved1', 'inspection.storage.resolved2'],
  warning: 'inspection.storage.resolved.tip',
};

/**
 * The keys are the check types of `checks.ts`, save that storage has one key for each status. An
 * entry under plain "storage" would never be found. The undefined in the value's type makes
 * callers reckon with a missing entry.
 */
const solutions: Record<string, Solution | undefined> = {
  networkStatus: {
    title: 'service.abormal.networkStatus',
    steps: [
      'inspection.network.resolved',
      'inspection.solution.network1',
      'inspection.solution.network2',
      'inspection.solution.network3',
    ],
  },
  storage1: brokenCard,
  storage2: brokenCard,
  storage3: {
    title: 'inspection.storage1.resolved',
    steps: ['inspection.storage.resolved1', 'inspection.storage1.resolved1'],
    opensSettings: true,
  },
  highBrightness: {
    title: 'inspection.picture.status.brightness',
    steps: ['inspection.solution.brightness'],
  },
  fringeInterference: { title: 'inspection.picture.status.fringe', steps: ['inspection.solution.fringe'] },
  snowflake: { title: 'inspection.picture.status.snow', steps: ['inspection.solution.black'] },
  videoColor: { title: 'inspection.picture.status.color', steps: ['inspection.solution.color'] },
  videoLoss: { title: 'inspection.picture.status.unvideo', steps: ['inspection.solution.video'] },
  lowBrightness: { title: 'inspection.picture.status.brightness2', steps: ['inspection.solution.dark'] },
  clarity: { title: 'inspection.picture.status.clarity', steps: ['inspection.solution.clarity'] },
  blackWhiteImage: { title: 'inspection.picture.status.black', steps: ['inspection.solution.black'] },
  videoShake: { steps: ['inspection.solution.shake'] },
  videoNoise: { title: 'inspection.picture.status.noise', steps: ['inspection.solution.black'] },
};

/** What helps against a fault. Each trouble with the storage has a cure of its own. */
export const solutionFor = (type: string, status: number | string) =>
  solutions[type === 'storage' ? type + status : type];
