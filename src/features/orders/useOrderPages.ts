import { useState } from 'react';
import { beginReading, savedOf, useStanding } from '../../core/screen/useSaved';
import { usePages } from '../../core/ui/usePages';
import { cancelled, type VasOrder } from '../payment/order';
import { listedAs } from '../payment/orderCalls';
import { orderScreens } from './orderScreens';
import { ordersApi } from './ordersApi';

export type OrderTab = keyof typeof listedAs;

export const orderTabs = Object.keys(listedAs) as OrderTab[];

const pageSize = 20;

const questionFor = (tab: OrderTab, pageNum: number) => ({
  pageNum,
  pageSize,
  status: listedAs[tab],
  chargeTypeList: orderScreens().chargeTypeList?.(),
});

const ordersOf =
  (tab: OrderTab) =>
  async (pageNum = 1) => {
    const read = beginReading();
    const { orderList, hasNext } = await ordersApi.getOrderList(questionFor(tab, pageNum));
    return { rows: orderList.map(read), next: hasNext ? pageNum + 1 : undefined };
  };

/** The tab that somebody wants to see first, as the host may name it. */
export const tabOf = (type?: string) => orderTabs.find((tab) => tab === type) ?? 'all';

export const askOrdersAhead = ({ type }: { type?: string }) =>
  ordersApi.getOrderList.ahead(questionFor(tabOf(type), 1));

/** What was saved of an order, as the list shows it. */
const savedOrders = savedOf<VasOrder>('orders');

export const saveCancelled = (orderNo: string) =>
  savedOrders.add((order) => (order.orderNo === orderNo ? { ...order, ...cancelled } : order));

/** The orders of one tab, page by page. */
export function useOrderPages(first: OrderTab) {
  const [tab, setTab] = useState(first);
  const pages = usePages(ordersOf(first));
  const standing = useStanding(savedOrders);
  return {
    ...pages,
    // An order that was made meanwhile moves the last one of a page to the next one.
    rows: [...new Map(pages.rows.map(standing).map((order) => [order.orderNo, order])).values()],
    tab,
    choose(other: OrderTab) {
      setTab(other);
      pages.turnTo(ordersOf(other));
    },
  };
}
