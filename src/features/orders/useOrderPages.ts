import { useState } from 'react';
import { usePages } from '../../core/ui/usePages';
import { orderScreens } from './orderScreens';
import { ordersApi } from './ordersApi';

/** What the cloud calls the orders of each tab. */
const statuses = { all: '', unpaid: '0', unShip: '10', dealDone: '1' };

export type OrderTab = keyof typeof statuses;

export const orderTabs = Object.keys(statuses) as OrderTab[];

const pageSize = 20;

const questionFor = (tab: OrderTab, pageNum: number) => ({
  pageNum,
  pageSize,
  status: statuses[tab],
  chargeTypeList: orderScreens().chargeTypeList?.(),
});

const ordersOf =
  (tab: OrderTab) =>
  async (pageNum = 1) => {
    const { orderList, hasNext } = await ordersApi.getOrderList(questionFor(tab, pageNum));
    return { rows: orderList ?? [], next: hasNext ? pageNum + 1 : undefined };
  };

/** The tab that somebody wants to see first, as the host may name it. */
export const tabOf = (type?: string) => orderTabs.find((tab) => tab === type) ?? 'all';

export const askOrdersAhead = ({ type }: { type?: string }) =>
  ordersApi.getOrderList.ahead(questionFor(tabOf(type), 1));

/** The orders of one tab, page by page. */
export function useOrderPages(first: OrderTab) {
  const [tab, setTab] = useState(first);
  const pages = usePages(ordersOf(first));
  return {
    ...pages,
    tab,
    choose(other: OrderTab) {
      setTab(other);
      pages.turnTo(ordersOf(other));
    },
  };
}
