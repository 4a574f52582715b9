import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { quietly } from '../../core/cloud/servicePost';
import { readAgain } from '../../core/screen/readAgain';
import { useLoad } from '../../core/screen/useLoad';
import { useLookAfter } from '../../core/screen/useLookAfter';
import { deviceFields } from '../payment/makeOrder';
import { newestOrders } from '../payment/newestOrders';
import { goodsOf, goodTypes } from '../payment/order';
import { listedAs } from '../payment/orderCalls';
import { isRunning } from './cameras';
import { plansApi } from './plansApi';
import { product } from './product';
import type { ForCamera } from './routes';

/** The numbers of paid orders whose plans are still to come: of all, or of those for a camera, or for none in particular. */
export async function awaitedOrders(camera?: ForCamera) {
  const orders = await newestOrders(listedAs.unShip, quietly);
  return orders
    .filter((order) => Number(goodsOf(order)[0]?.goodTypeId) === goodTypes[product().goodsType])
    .filter((order) => !camera || placeOf(order) === placeOf(camera))
    .map(({ orderNo }) => orderNo);
}

function placeOf(device: Partial<ForCamera>) {
  const { deviceId, channelId } = deviceFields(device);
  return `${deviceId}_${channelId}`;
}

/**
 * Whether a paid plan is still to come, for a camera that has none, or for anything. Has the page read anew once that has
 * changed, or the camera is served.
 */
export function useAwaitedOrders(camera?: DeviceTriple) {
  const { answer: known = [] } = useLoad(() => awaitedOrders(camera), { about: camera && placeOf(camera) });

  async function look() {
    const [orders, isServed] = await Promise.all([
      awaitedOrders(camera),
      camera && plansApi.getService(camera, quietly).then(isRunning),
    ]);
    if (isServed || String(orders) !== String(known)) readAgain();
  }
  useLookAfter(known.length > 0 ? look : undefined);
  return known.length > 0;
}
