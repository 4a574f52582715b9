import { isRunning } from './cameras';
import type { CameraService, Plan } from './records';

/** One of the products tells the camera's name and picture among the rest. */
export type ToldService = CameraService & CameraService['deviceInfo'];

/** How a camera is served, in the form that the pages of both products know. */
export function serviceOf(told: ToldService): CameraService {
  const { deviceName, deviceModelPic, strategyList = [], ...service } = told;
  // That a plan ends soon may be told of its camera alone.
  const isInUse = (plan: Plan) =>
    isRunning(service) ? isRunning(plan) : plan.strategyStatus === service.strategyStatus;
  const [inUse, others] = [strategyList.filter(isInUse), strategyList.filter((plan) => !isInUse(plan))];
  return { deviceInfo: { deviceName, deviceModelPic }, ...service, strategyList: [...inUse, ...others] };
}
