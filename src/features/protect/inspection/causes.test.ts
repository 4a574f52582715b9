/*
 * Checks how raw check results become an outcome, both for a lens inspected today and for a report
 * from the history, and how faults are grouped for display. The helpers build the smallest reports
 * that the code accepts, and one table feeds the same states to outcomeOf and pastOutcomeOf so
 * that their differences stand side by side.
 */
import { createStandin } from '../../../../standin/testing';
import { outcomeOf, pastOutcomeOf } from './causes';
import type { LensReport, PastReport } from './records';
import { foundIn, lensNameOf, listedIn } from './runReport';

/**
 * Values may be strings as well, because the causes convert them with Number before comparing.
 */
type States = Record<string, number | string>;

/**
 * Checks whose type starts with video or clarity count as picture checks. That matters with
 * authStatus 'off', where a single picture check proves that the live picture was seen.
 */
const lens = (states: States, special: Partial<LensReport> = {}) =>
  ({
    id: 'report',
    channelId: '0',
    authStatus: 'on',
    inspectionResult: 'abnormal',
    inspectResult: Object.entries(states).map(([type, status]) => ({
      type,
      status,
      category: /^(video|clarity)/.test(type) ? 'picture' : 'device',
    })),
    ...special,
  }) as LensReport;

const runOf = (...reports: LensReport[]) => ({ reports, createTime: '', readKey: async () => undefined });

// Each row names the outcome for today and for the history. With privacyMask '1' and the live
// picture off, today says unauthorized, since that sign comes first; the history says privacy,
// since there it is only a last resort. Adding videoNoise makes both say privacy.
test.each<[States, 'on' | 'off', today: string, later: string]>([
  [{ devStatus: 1, privacyMask: 1 }, 'off', 'offline', 'offline'],
  [{ privacyMask: '1', cloudDecode: 1 }, 'off', 'unauthorized', 'privacy'],
  [{ privacyMask: 1, videoNoise: 0 }, 'off', 'privacy', 'privacy'],
  [{ cloudDecode: 1, networkStatus: 1 }, 'on', 'undecoded', 'undecoded'],
  [{ networkStatus: 1, storage: 1 }, 'on', 'network', 'network'],
  [{ storage: 2 }, 'on', 'storage', 'storage'],
  [{ storage: '3' }, 'on', 'storageOff', 'storageOff'],
  [{ videoNoise: 1 }, 'on', 'abnormal', 'abnormal'],
  [{}, 'off', 'unauthorized', 'unauthorized'],
])('%j with the live picture %s is told as %s, and later as %s', (states, authStatus, today, later) => {
  const past = { reportJson: JSON.stringify(states), authStatus, inspectionResult: 'abnormal' };
  expect(outcomeOf(lens(states, { authStatus }))).toBe(today);
  expect(pastOutcomeOf(past as PastReport)).toBe(later);
});

// The live picture is off on purpose: if such a text were taken for findings, the outcome would be
// 'unauthorized' and not the verdict.
test.each(['', 'null', '{"devStatus":'])('a report that holds "%s" keeps its verdict', (reportJson) => {
  expect(pastOutcomeOf({ reportJson, authStatus: 'off', inspectionResult: 'normal' } as PastReport)).toBe(
    'normal',
  );
});

test('a fault stands under what it is a fault of, with the lens that has it, in whatever order the lenses come', () => {
  createStandin().load('protect');
  // The lens with the higher channel comes first, so the result cannot lean on the order of the
  // reports.
  const run = runOf(
    lens({ storage: 0, videoNoise: 1 }, { id: 'second', channelId: '1' }),
    lens({ storage: 0, videoNoise: 0 }, { id: 'first' }),
  );
  const [noise] = listedIn(run).find(({ category }) => category === 'picture')!.checks;

  expect(noise).toMatchObject({ state: 1, text: 'inspection.picture.status.noise' });
  // Only the lens with videoNoise 1 is named, although both were checked for it.
  expect(noise.lenses.map((found) => lensNameOf(found, run))).toEqual(['Fixed Lens']);
});

test('nothing is listed of a camera that could not be reached, nor of checks that the app does not know', () => {
  expect(listedIn(runOf(lens({ devStatus: 1 }), lens({ networkStatus: 1, storage: 0 })))).toEqual([]);
  // 'constructor' is a name that every plain object inherits, so a careless lookup in a table
  // would take it for a known check.
  expect(foundIn(runOf(lens({ somethingNew: 1, constructor: 1 })))).toEqual([]);
});
