/*
 * Asks the cloud for a week of recordings or inspections and evens out the replies, so that the
 * cards get numbers and lists even where fields were left out. Recordings take one request, health
 * takes three at once. The shape that getHealth returns is also the source of the Health type, so
 * a change there reaches the cards that use it.
 */
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { Post } from '../../../core/cloud/servicePost';
import { countsOf, type TypeCount, weekOf } from '../../plans/detection/counts';

interface WeekReply {
  recordCnt?: number;
  aiRecordCnt?: number;
  useSpace?: number;
  sumAICount?: TypeCount[];
  daysAICount?: { date: string; info?: TypeCount[] }[];
}

/** The rounds of an inspection day, as the cloud names them. */
const rounds = ['am', 'pm', 'night'] as const;

/**
 * Rounds may be missing or in another order, and counts may be strings.
 */
interface HealthDay {
  date?: string;
  periodDetail?: { type: (typeof rounds)[number]; count: number | string }[];
}

/** What the last seven days brought. */
export const dataApi = {
  async getRecordings(camera: DeviceTriple) {
    const {
      recordCnt = 0,
      aiRecordCnt = 0,
      useSpace = 0,
      sumAICount = [],
      daysAICount = [],
    } = await Post<WeekReply>('vas.protect.QueryAIRecordStatisticsDetailByWeek', camera);
    return {
      recordCnt,
      aiRecordCnt,
      useSpace,
      total: countsOf(sumAICount),
      days: weekOf(daysAICount.map(({ date, info }) => ({ date, counts: countsOf(info) }))),
    };
  },

  // One rejected request rejects the whole call, so no half-filled health gets through.
  async getHealth(camera: DeviceTriple) {
    const [{ unnormalTypeCount = [] }, { unnormalCountDaily = [] }, { exceptNum = 0, serviceDays = 0 }] =
      await Promise.all([
        Post<{ unnormalTypeCount?: { type: string; value?: number | string }[] }>(
          'vas.inspection.DeviceReportOverview',
          camera,
        ),
        Post<{ unnormalCountDaily?: HealthDay[] }>('vas.inspection.DevUnnormalCountDaily', camera),
        Post<{ exceptNum?: number; serviceDays?: number }>('vas.inspection.InspectionWorkingData', camera),
      ]);
    return {
      exceptNum,
      serviceDays,
      types: unnormalTypeCount.map(({ type, value = 0 }) => ({ type, value: Number(value) })),
      days: unnormalCountDaily.flatMap(({ date, periodDetail = [] }) => {
        // Looks up by name, which puts the counts in the fixed order of rounds: night 2 and pm '4'
        // become [0, 4, 2].
        const countOf = (round: string) =>
          Number(periodDetail.find(({ type }) => type === round)?.count ?? 0);
        // A day without a date is dropped, since the date is its key in the list and opens its
        // reports.
        return date ? [{ date, counts: rounds.map(countOf) }] : [];
      }),
    };
  },
};

export type Health = Awaited<ReturnType<typeof dataApi.getHealth>>;
