import { useMoveOn } from '../../../core/screen/useMoveOn';
import { tabWith } from '../cameras';
import { planOfOrder } from '../result/planOfOrder';
import { type ForCamera, useNavigation } from '../routes';

/** Where the buyer of a plan goes on: the page of the camera that it was for, else all plans, where the new one is. */
export function useWayOn() {
  const { popTo } = useNavigation();
  const moveOn = useMoveOn();
  return async (camera: ForCamera, orderNo?: string) => {
    if (camera.deviceId) return popTo('service', camera);
    const bought = orderNo ? await planOfOrder(orderNo).catch(() => undefined) : undefined;
    moveOn(() => popTo('plans', { tablabelIndex: bought ? tabWith(bought.plan) : 'using' }));
  };
}
