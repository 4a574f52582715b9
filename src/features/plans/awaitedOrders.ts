import { useRef, useState } from 'react';
import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { quietly } from '../../core/cloud/servicePost';
import { wasLost } from '../../core/screen/failures';
import { readAgain } from '../../core/screen/readAgain';
import { useLoad } from '../../core/screen/useLoad';
import { useLookAfter } from '../../core/screen/useLookAfter';
import { deviceFields } from '../payment/makeOrder';
import { newestOrders } from '../payment/newestOrders';
import { goodsOf, goodTypes, specOf, type VasOrder } from '../payment/order';
import { listedAs } from '../payment/orderCalls';
import { isRunning } from './cameras';
import { plansApi } from './plansApi';
import { product } from './product';
import { type ForCamera, useNavigation } from './routes';

/**
 * The numbers of paid orders whose plans are still to come: of all, or of those for a camera, or for none in particular. A
 * larger plan is for the cameras of the one that it replaces.
 */
export async function awaitedOrders(camera?: ForCamera) {
  const orders = await newestOrders(listedAs.unShip, quietly);
  const isAwaited = (order: VasOrder) => {
    const [good] = goodsOf(order);
    if (Number(good?.goodTypeId) !== goodTypes[product().goodsType]) return false;
    return !camera || (placeOf(order) === placeOf(camera) && !specOf(good).deductStrategyId);
  };
  return orders.filter(isAwaited).map(({ orderNo }) => orderNo);
}

function placeOf(device: Partial<ForCamera>) {
  const { deviceId, channelId } = deviceFields(device);
  return `${deviceId}_${channelId}`;
}

/**
 * Whether a paid plan is still to come, for a camera that has none, or for anything. Has the page read anew once that has
 * changed, or the camera is served; and once it can be known, where the answer was lost. That is tried until what is `shown`
 * is another object than before.
 */
export function useAwaitedOrders(shown: unknown, camera?: DeviceTriple) {
  const { isFocused } = useNavigation();
  /** What a look has found out, for the page that is read anew: among all its calls the same answer may get lost. */
  const found = useRef<string[]>(undefined);
  async function ask() {
    const orders = found.current ?? (await awaitedOrders(camera));
    found.current = undefined;
    return orders;
  }
  const { answer: known = [], failed, reason } = useLoad(ask, { about: camera && placeOf(camera) });
  const [old, setOld] = useState<{ shown: unknown }>();
  /** The page may lack what the cloud knows. */
  const isOld = (old && old.shown === shown) || (failed && wasLost(reason));

  async function look() {
    const [orders, isServed] = await Promise.all([
      awaitedOrders(camera),
      camera && !isOld && plansApi.getService(camera, quietly).then(isRunning),
    ]);
    // Who has gone elsewhere comes back to a page that asks anyway.
    if (!isFocused() || (!isOld && !isServed && String(orders) === String(known))) return;
    found.current = orders;
    setOld({ shown });
    readAgain();
  }
  useLookAfter(isOld || known.length > 0 ? look : undefined);
  return known.length > 0;
}
