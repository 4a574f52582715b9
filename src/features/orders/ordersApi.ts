import { Post } from '../../core/cloud/servicePost';
import { askedAhead } from '../../core/screen/askedAhead';
import { type Doubt, doubts, isBeingPaid } from '../payment/doubts';
import type { VasOrder } from '../payment/order';
import { type OrderListRequest, type OrderNo, orderCalls } from '../payment/orderCalls';

const calls = orderCalls(Post);

/** Orders as the module itself asks for them, with what the phone knows of payments that the cloud has not heard of. */
export const ordersApi = {
  cancelOrder: calls.cancelOrder,

  async getOrderDetail({ orderNo }: OrderNo) {
    const order = await calls.getOrderDetail({ orderNo });
    if (Number(order.orderStatus) !== 0) await doubts.keep(orderNo, undefined);
    return withDoubt(order, await doubts.of(orderNo));
  },

  getOrderList: askedAhead(async (request: OrderListRequest) => {
    const { orderList, hasNext } = await calls.getOrderList(request);
    const known = await doubts.all();
    return { orderList: orderList?.map((order) => withDoubt(order, known[order.orderNo])) ?? [], hasNext };
  }),
};

const withDoubt = (order: VasOrder, doubt?: Doubt) => ({
  ...order,
  isBeingPaid: isBeingPaid(doubt),
  mayBePaid: doubt !== undefined,
});
