import { useEffect, useMemo, useState } from 'react';
import { useLoad } from '../../core/screen/useLoad';
import { useLookAfter } from '../../core/screen/useLookAfter';
import { doubts } from '../payment/doubts';
import { stateOf, type VasOrder } from '../payment/order';
import { paymentApi } from '../payment/paymentApi';
import { awaitResult, type PaymentResult } from '../payment/paymentResult';
import { ordersApi } from './ordersApi';

/**
 * One order, loaded anew whenever the user comes back to it: it may have been paid meanwhile. While it is being paid, the
 * cloud is asked until it has heard of it; after that it can be paid again by who insists, unless the bank has the money,
 * and is looked after like one that is to be delivered.
 */
export function useOrder(orderNo: string) {
  const { answer, ...loaded } = useLoad(() => ordersApi.getOrderDetail({ orderNo }), { about: orderNo });
  const [news, setNews] = useState<{ of: VasOrder; say: Partial<VasOrder> }>();

  useEffect(() => {
    if (!answer?.isBeingPaid) return;
    let shown = true;
    const ask = () => paymentApi.getPayResult(answer);
    awaitResult(ask, Number.POSITIVE_INFINITY, () => shown).then(async (result) => {
      const isConfirmed = (await doubts.of(answer.orderNo)) === 'confirmed';
      if (shown) setNews({ of: answer, say: newsOf[result] ?? { isBeingPaid: isConfirmed } });
    });
    return () => {
      shown = false;
    };
  }, [answer]);

  const order = useMemo(
    () => answer && (news?.of === answer ? { ...answer, ...news.say } : answer),
    [answer, news],
  );

  async function look() {
    if (!answer || !order) return;
    const say = newsOf[await awaitResult(() => paymentApi.getPayResult(answer), 1)];
    if (say && stateOf({ ...answer, ...say }) !== stateOf(order)) setNews({ of: answer, say });
  }
  const isAsked = answer?.isBeingPaid && news?.of !== answer;
  const isUnderWay = order && (stateOf(order) === 'unpaid' ? order.mayBePaid : stateOf(order) === 'unShip');
  useLookAfter(isUnderWay && !isAsked ? look : undefined);

  return { order, ...loaded };
}

const newsOf: { [Result in PaymentResult]?: Partial<VasOrder> } = {
  paid: { orderStatus: 1, shipStatus: 1 },
  delivering: { orderStatus: 1, shipStatus: 0 },
};
