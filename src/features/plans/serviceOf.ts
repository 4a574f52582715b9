import type { CameraService, Plan } from './records';

/** One of the products tells the camera's name and picture among the rest. */
export type ToldService = CameraService & CameraService['deviceInfo'];

/** How a camera is served, in the form that the pages of both products know. */
export function serviceOf(told: ToldService): CameraService {
  const { deviceName, deviceModelPic, strategyList = [], ...service } = told;
  const isInUse = ({ strategyStatus }: Plan) => strategyStatus === service.strategyStatus;
  const [inUse, others] = [strategyList.filter(isInUse), strategyList.filter((plan) => !isInUse(plan))];
  return { deviceInfo: { deviceName, deviceModelPic }, ...service, strategyList: [...inUse, ...others] };
}
