import { useState } from 'react';
import { requireField } from '../../../../core/cloud/requireField';
import { useTask } from '../../../../core/screen/useTask';
import { tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { useNews } from '../../ownNotices';
import { useAsked } from '../../useAsked';

/** How a camera looks around by itself. Numbers are refs that are the same in every camera. */
interface Cruise {
  /** From one favourite point to the next, and not all around. */
  visitsPoints: boolean;
  /** Each with how long the camera stays there, in seconds. */
  points: Record<'21551' | '21552', unknown>[];
  periods: Record<'21453' | '21454' | '21455', unknown>[];
}

async function readCruise(): Promise<Cruise> {
  const [info, collection] = await Promise.all([
    deviceCalls.callByRef<{ 21400: { 21402?: unknown; 21403?: Cruise['periods'] } }>('GetCruiseInfo'),
    deviceCalls.callByRef<{ 21500: { 21501?: Cruise['points'] } }>('GetCollection'),
  ]);
  const { 21402: mode, 21403: periods = [] } = requireField(info, 21400)[21400];
  const points = collection[21500]?.[21501] ?? [];
  const isAllAround = ['', '0'].includes(String(mode));
  return { visitsPoints: Boolean(collection[21500]) && !isAllAround, points, periods };
}

interface CruiseChange {
  visitsPoints: boolean;
  /** At each point, in seconds. */
  stay?: number;
}

/** The camera takes all of it at once, so what is not to change is written as the camera holds it by now. */
async function setCruise({ visitsPoints, stay }: CruiseChange) {
  const { points, periods } = await readCruise();
  await deviceCalls.call('SetCruiseInfo', {
    collection: visitsPoints
      ? points.map((point) => ({ 21351: point[21551], 21352: stay ?? point[21552] }))
      : [],
    cruiseModel: visitsPoints ? '1' : '0',
    cruises: periods.map((period) => ({ 21353: period[21453], 21354: period[21454], 21355: period[21455] })),
  });
}

/** How the camera looks around, whoever changes it. Nothing is written before it is known. */
export function useCruise() {
  const { answer, failed, reload } = useAsked(readCruise);
  const { busy, run } = useTask();
  const [changed, setChanged] = useState<string>();
  useNews(reload);

  return {
    cruise: answer,
    isUnread: failed,
    readAgain: reload,
    /** What the user has changed, until the camera has taken it. */
    changing: busy ? changed : undefined,
    change: (name: string, change: CruiseChange) =>
      run(async () => {
        setChanged(name);
        await setCruise(change);
        await reload();
      }, tellFailure),
  };
}
