import { useState } from 'react';
import { useInFront } from '../../../core/screen/useInFront';
import { useLookAfter } from '../../../core/screen/useLookAfter';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { makeOrder } from '../../payment/makeOrder';
import { refusals } from '../../payment/order';
import { paymentApi } from '../../payment/paymentApi';
import { usePaymentStart } from '../../payment/usePaymentStart';
import { awaitedOrders } from '../awaitedOrders';
import { plansApi } from '../plansApi';
import { product } from '../product';
import { type ForCamera, useNavigation } from '../routes';
import { largerPlanFor } from '../upgrade/largerPlanFor';
import type { Sale, SoldPlan } from './sale';
import { useWayOn } from './useWayOn';

/**
 * Sells a plan. The payment ends elsewhere: as long as somebody sees the screen, it asks about the order that it made, and
 * makes way once that is paid.
 */
export function useSale() {
  const { replace } = useNavigation();
  const goOn = useWayOn();
  const moveOn = useMoveOn();
  const payment = usePaymentStart();
  const [sold, setSold] = useState<SoldPlan>();

  /** Makes way once what was sold is paid, and tells whether it is. */
  async function look() {
    if (!sold) return false;
    const status = await paymentApi.getPayResult(sold);
    if (Number(status?.checkStatus) !== 1) return false;
    // Who comes from the wallet on their own has seen no result, and a plan may still be on its way.
    const hasSeenResult = !payment.inWallet && Number(status?.shipStatus) === 1;
    moveOn(() => {
      if (hasSeenResult) goOn(sold.camera, sold.orderNo);
      else replace('payResult', product().backFrom(sold));
    });
    return true;
  }
  useLookAfter(sold && look);
  useInFront(() => {
    look().catch(() => undefined);
    return undefined;
  });

  return {
    ...payment,
    /** Once there is one, it is the sale that leads on. */
    sold,
    /** Tells whether such a plan is on its way already. Then nothing is sold, unless the buyer wants `another`. */
    async sell(sale: Sale, payAppId: string, another: boolean) {
      let comes = false;
      await payment.pay(async () => {
        // The cloud may have heard of the first payment since, and would sell another plan.
        if (await look()) return undefined;
        const { offer, camera, trial, upgradeOf } = sale;
        if (upgradeOf && !(await isStillThere(upgradeOf.strategyId))) throw { code: refusals.expired };
        comes = !upgradeOf && !another && (await isOnItsWay(camera));
        if (comes) return undefined;
        const orderNo = await makeOrder({
          payAppId,
          goods: [{ goodsId: offer.id, num: 1 }],
          device: camera,
          trial: trial && { level: trial.level, serviceTime: trial.serviceTime, channelNum: trial.seats },
          upgradeOf: upgradeOf?.strategyId,
        });
        const ordered = { ...sale, orderNo, payAppId };
        setSold(ordered);
        return product().pay(ordered);
      });
      return comes;
    },
    /** For a payer who came back from the wallet on their own, and says that they have paid. */
    openResult: () => sold && replace('payResult', product().backFrom(sold)),
  };
}

/** What nobody can say stands in nobody's way. */
const isOnItsWay = (camera: ForCamera) =>
  awaitedOrders(camera).then(
    (orders) => orders.length > 0,
    () => false,
  );

/** Another phone may have replaced a plan since this one has offered to. */
const isStillThere = async (id: string) =>
  (await largerPlanFor((await plansApi.getPlan(id)).plan)) === 'forSale';

export type Selling = ReturnType<typeof useSale>;
