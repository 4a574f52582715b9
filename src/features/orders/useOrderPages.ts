import { useRef, useState } from 'react';
import type { VasOrder } from '../payment/order';
import { orderScreens } from './orderScreens';
import { ordersApi } from './ordersApi';

/** What the cloud calls the orders of each tab. */
const statuses = { all: '', unpaid: '0', unShip: '10', dealDone: '1' };

export type OrderTab = keyof typeof statuses;

export const orderTabs = Object.keys(statuses) as OrderTab[];

const pageSize = 20;

interface Shown {
  orders: VasOrder[];
  /** The page that comes next; none after the last one. */
  nextPage?: number;
  /** `growing` while the next page comes. */
  state: 'loading' | 'growing' | 'loaded' | 'failed';
}

/** The orders of one tab, page by page. The last choice wins: what an earlier one brings late is not shown. */
export function useOrderPages(first: OrderTab) {
  const [tab, setTab] = useState(first);
  const [shown, setShown] = useState<Shown>({ orders: [], state: 'loading' });
  const running = useRef<object>(undefined);

  async function load(from: OrderTab, pageNum: number) {
    const request = {};
    running.current = request;
    setShown((current) => ({ ...current, state: pageNum === 1 ? 'loading' : 'growing' }));
    const chargeTypeList = orderScreens().chargeTypeList?.();
    const reply = await ordersApi
      .getOrderList({ pageNum, pageSize, status: statuses[from], chargeTypeList })
      .catch(() => undefined);
    if (running.current !== request) return;
    running.current = undefined;
    setShown(({ orders, nextPage }) => {
      if (!reply) return { orders, nextPage, state: 'failed' };
      const before = pageNum === 1 ? [] : orders;
      return {
        orders: [...before, ...(reply.orderList ?? [])],
        nextPage: reply.hasNext ? pageNum + 1 : undefined,
        state: 'loaded',
      };
    });
  }

  return {
    tab,
    ...shown,
    choose(other: OrderTab) {
      setTab(other);
      setShown({ orders: [], state: 'loading' });
      load(other, 1);
    },
    /** From the first page on; what is shown stays until that is there. */
    reload: () => load(tab, 1),
    more() {
      if (shown.nextPage && !running.current) load(tab, shown.nextPage);
    },
  };
}
