import { requireField } from '../../../../core/cloud/requireField';
import { deviceCalls } from '../../deviceCalls';

/** How a camera looks around by itself. Numbers are refs that are the same in every camera. */
export interface Cruise {
  /** From one favourite point to the next, and not all around. */
  visitsPoints: boolean;
  /** Each with how long the camera stays there, in seconds. */
  points: Record<'21551' | '21552', unknown>[];
  periods: Record<'21453' | '21454' | '21455', unknown>[];
}

export async function readCruise(): Promise<Cruise> {
  const [info, collection] = await Promise.all([
    deviceCalls.callByRef<{ 21400: { 21402?: unknown; 21403?: Cruise['periods'] } }>('GetCruiseInfo'),
    deviceCalls.callByRef<{ 21500: { 21501?: Cruise['points'] } }>('GetCollection'),
  ]);
  const { 21402: mode, 21403: periods = [] } = requireField(info, 21400)[21400];
  const points = collection[21500]?.[21501] ?? [];
  const isAllAround = ['', '0'].includes(String(mode));
  return { visitsPoints: Boolean(collection[21500]) && !isAllAround, points, periods };
}

/** The camera takes all of it at once, so what is not to change is written as the camera holds it by now. */
export async function setCruise({ visitsPoints, stay }: { visitsPoints: boolean; stay?: number }) {
  const { points, periods } = await readCruise();
  await deviceCalls.call('SetCruiseInfo', {
    collection: visitsPoints
      ? points.map((point) => ({ 21351: point[21551], 21352: stay ?? point[21552] }))
      : [],
    cruiseModel: visitsPoints ? '1' : '0',
    cruises: periods.map((period) => ({ 21353: period[21453], 21354: period[21454], 21355: period[21455] })),
  });
}
