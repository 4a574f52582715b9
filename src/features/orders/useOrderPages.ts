import { useState } from 'react';
import { usePages } from '../../core/ui/usePages';
import { orderScreens } from './orderScreens';
import { ordersApi } from './ordersApi';

/** What the cloud calls the orders of each tab. */
const statuses = { all: '', unpaid: '0', unShip: '10', dealDone: '1' };

export type OrderTab = keyof typeof statuses;

export const orderTabs = Object.keys(statuses) as OrderTab[];

const pageSize = 20;

const ordersOf =
  (tab: OrderTab) =>
  async (pageNum = 1) => {
    const chargeTypeList = orderScreens().chargeTypeList?.();
    const question = { pageNum, pageSize, status: statuses[tab], chargeTypeList };
    const { orderList, hasNext } = await ordersApi.getOrderList(question);
    return { rows: orderList ?? [], next: hasNext ? pageNum + 1 : undefined };
  };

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
