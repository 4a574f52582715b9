import { useCallback, useMemo, useRef, useState } from 'react';
import { useInFront } from '../../core/screen/useInFront';
import { useLoad } from '../../core/screen/useLoad';
import { usePages } from '../../core/ui/usePages';
import { afterChange, noChange, toggled } from './cameraChoice';
import { type FoldedCamera, fits, foldLenses, keyOf } from './cameras';
import { plansApi } from './plansApi';
import type { Plan, PlanCamera } from './records';

/** The cameras that a plan covers, those that it could, and what the user has changed about it. */
export function useCameraChoice(
  id: Plan['id'],
  { ownPlatformOnly, onFull }: { ownPlatformOnly: boolean; onFull: () => void },
) {
  const { answer, failed, reason, reload } = useLoad(() => plansApi.getPlan(id), { about: id });
  const [borrowed, setBorrowed] = useState(0);
  const pages = usePages<PlanCamera, number>(async (pageNum) => {
    const page = await plansApi.getCameras({ id }, pageNum);
    setBorrowed(page.borrowed);
    return page;
  });
  useInFront(() => {
    pages.reload();
    return undefined;
  });
  const [change, setChange] = useState(noChange);

  const seats = answer?.plan.allowDeviceNum ?? 0;
  const linked = useMemo(() => foldLenses(answer?.cameras ?? []), [answer]);
  const isOpen = useCallback(
    (camera: FoldedCamera) =>
      linked.some((other) => keyOf(other) === keyOf(camera)) || fits(camera, { seats, ownPlatformOnly }),
    [linked, seats, ownPlatformOnly],
  );
  /** The plan's own first, and last those that it can't take. */
  const cameras = useMemo(() => {
    const own = (answer?.cameras ?? []).map(keyOf);
    const others = pages.rows.filter((camera) => !own.includes(keyOf(camera)));
    const all = foldLenses([...(answer?.cameras ?? []), ...others.sort(unprotectedFirst)]);
    return [...all.filter(isOpen), ...all.filter((camera) => !isOpen(camera))];
  }, [answer, pages.rows, isOpen]);

  const latest = useRef({ change, linked, seats, onFull });
  latest.current = { change, linked, seats, onFull };
  /** The same function all the time, so that a press redraws no row but its own. */
  const toggle = useCallback((camera: FoldedCamera) => {
    const { change, onFull, ...plan } = latest.current;
    const next = toggled(change, camera, plan);
    if (next) setChange(next);
    else onFull();
  }, []);

  const hasFailed = failed || pages.state === 'failed';
  return {
    plan: answer?.plan,
    linked,
    cameras,
    borrowed,
    isOpen,
    chosen: afterChange(linked, change),
    change,
    toggle,
    discard: () => setChange(noChange),
    isThere: answer !== undefined && pages.state !== 'loading',
    failed: hasFailed && (answer === undefined || pages.rows.length === 0),
    reason,
    more: pages.more,
    reload() {
      pages.reload();
      return reload();
    },
  };
}

const unprotectedFirst = (one: PlanCamera, other: PlanCamera) =>
  Number(Boolean(one.strategyFlag)) - Number(Boolean(other.strategyFlag));
