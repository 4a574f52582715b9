import { useCallback, useMemo, useRef, useState } from 'react';
import { useLoad } from '../../../core/screen/useLoad';
import { type FoldedCamera, fits, foldLenses, keyOf } from '../cameras';
import { plansApi } from '../plansApi';
import type { Plan, PlanCamera } from '../records';
import { afterChange, noChange, toggled } from './cameraChoice';

/** The cameras that a plan covers, those that it could, and what the user has changed about it. */
export function useCameraChoice(
  id: Plan['id'],
  { ownPlatformOnly, onFull }: { ownPlatformOnly: boolean; onFull: () => void },
) {
  const { answer, ...loaded } = useLoad(() => readCameras(id), { about: id });
  const [change, setChange] = useState(noChange);

  const seats = answer?.plan.allowDeviceNum ?? 0;
  const linked = useMemo(() => foldLenses(answer?.linked ?? []), [answer]);
  const isOpen = useCallback(
    (camera: FoldedCamera) =>
      linked.some((other) => keyOf(other) === keyOf(camera)) || fits(camera, { seats, ownPlatformOnly }),
    [linked, seats, ownPlatformOnly],
  );
  /** The plan's own first, and last those that it can't take. */
  const cameras = useMemo(() => {
    const all = foldLenses([...(answer?.linked ?? []), ...(answer?.others ?? [])]);
    return [...all.filter(isOpen), ...all.filter((camera) => !isOpen(camera))];
  }, [answer, isOpen]);

  const latest = useRef({ change, linked, seats, onFull });
  latest.current = { change, linked, seats, onFull };
  /** The same function all the time, so that a press redraws no row but its own. */
  const toggle = useCallback((camera: FoldedCamera) => {
    const { change, onFull, ...plan } = latest.current;
    const next = toggled(change, camera, plan);
    if (next) setChange(next);
    else onFull();
  }, []);

  return {
    ...loaded,
    plan: answer?.plan,
    borrowed: answer?.borrowed ?? 0,
    linked,
    cameras,
    isOpen,
    chosen: afterChange(linked, change),
    change,
    toggle,
    discard: () => setChange(noChange),
  };
}

async function readCameras(id: Plan['id']) {
  const [{ plan, cameras: linked }, { cameras, borrowed }] = await Promise.all([
    plansApi.getPlan(id),
    plansApi.getCameras({ id }),
  ]);
  const own = linked.map(keyOf);
  const others = cameras.filter((camera) => !own.includes(keyOf(camera))).sort(unprotectedFirst);
  return { plan, linked, others, borrowed };
}

const unprotectedFirst = (one: PlanCamera, other: PlanCamera) =>
  Number(Boolean(one.strategyFlag)) - Number(Boolean(other.strategyFlag));
