import { isRunning } from './cameras';
import type { CameraService, Plan } from './records';

/** One of the products tells the camera's name and picture among the rest. */
export type ToldService = CameraService & CameraService['deviceInfo'];

/** How a camera is served, in the form that the pages of both products know. */
export function serviceOf(told: ToldService): CameraService {
  const { deviceName, deviceModelPic, strategyList = [], ...service } = told;
  // That a plan ends soon may be told of its camera alone.
  const place = (plan: Plan) =>
    plan.strategyStatus === service.strategyStatus ? 0 : isRunning(plan) ? 1 : 2;
  const plans = strategyList.map(planIn).sort((one, other) => place(one) - place(other));
  return { deviceInfo: { deviceName, deviceModelPic }, ...service, strategyList: plans };
}

const counts = ['serviceTime', 'remaindDays', 'bindDeviceNum', 'allowDeviceNum', 'virtualCamera'] as const;

/** A plan in the form that the pages know. The cloud may write its numbers as texts, and its level under another name. */
export function planIn({ level, ...told }: Plan & { level?: string }): Plan {
  const known = counts.filter((name) => told[name] !== undefined);
  return {
    ...told,
    grade: told.grade || level,
    ...Object.fromEntries(known.map((name) => [name, Number(told[name])])),
  };
}
