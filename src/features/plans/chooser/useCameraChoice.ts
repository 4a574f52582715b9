import { useCallback, useRef } from 'react';
import { redo } from '../../../core/screen/redo';
import { useEdit } from '../../../core/screen/useEdit';
import { useLoad } from '../../../core/screen/useLoad';
import { toast } from '../../../core/ui/toast';
import { useTexts } from '../../../service/texts';
import { type FoldedCamera, foldLenses, keyOf, without } from '../cameras';
import { changeCameras } from '../changeCameras';
import { plansApi } from '../plansApi';
import type { Plan, PlanCamera } from '../records';
import { toggled } from './cameraChoice';

/** The cameras that a plan covers, those that it could, and what the user changes about it. */
export function useCameraChoice(id: Plan['id']) {
  const t = useTexts();
  const { answer, ...loaded } = useLoad(() => readCameras(id), { about: id });
  const { plan, linked = [], cameras = [], borrowed = 0 } = answer ?? {};
  const { value: chosen = [], change, on } = useEdit(answer?.linked, (own, now) => redo(own, now, keyOf));

  const tellFull = () => toast.info(t('service.bind.limitout'));
  const press = (camera: FoldedCamera) => {
    const next = toggled(chosen, camera, plan?.allowDeviceNum ?? 0);
    if (next) change(next);
    else tellFull();
  };
  const latest = useRef(press);
  latest.current = press;

  return {
    ...loaded,
    plan,
    linked,
    cameras,
    borrowed,
    chosen,
    /** The same function all the time, so that a press redraws no row but its own. */
    toggle: useCallback((camera: FoldedCamera) => latest.current(camera), []),
    /** Resolves with false where somebody has taken the seats meanwhile: then the choice begins anew. */
    async save() {
      if (await changeCameras(id, on)) return true;
      tellFull();
      change(linked);
      await loaded.reload();
      return false;
    },
  };
}

async function readCameras(id: Plan['id']) {
  const [{ plan, cameras: linked }, { cameras, borrowed }] = await Promise.all([
    plansApi.getPlan(id),
    plansApi.getCameras(id),
  ]);
  const others = without(cameras, linked).sort(unprotectedFirst);
  return { plan, linked: foldLenses(linked), cameras: foldLenses([...linked, ...others]), borrowed };
}

const unprotectedFirst = (one: PlanCamera, other: PlanCamera) =>
  Number(Boolean(one.strategyFlag)) - Number(Boolean(other.strategyFlag));
