import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { requireField } from '../../core/cloud/requireField';
import { quietly, type ServicePostOptions } from '../../core/cloud/servicePost';
import type { VasOrder } from './order';
import type { PaymentStatus } from './paymentResult';
import type { OfferedPayType } from './payWays';

/** Posts to the cloud under the rules of a module, or of its payments. */
export type Post = <Data>(path: string, params?: object, options?: ServicePostOptions) => Promise<Data>;

export interface OrderNo {
  orderNo: string;
}

export interface OrderedGood {
  goodsId: number | string;
  num: number;
}

interface OrderRequest extends Partial<DeviceTriple> {
  payAppId: string;
  goodsList: OrderedGood[];
  /** 1 for a free trial that comes with the order, 0 for an upgrade. */
  trial?: 0 | 1;
  trialData?: FreeTrial;
  /** The plan that an upgrade replaces. */
  strategyId?: string;
}

export interface FreeTrial {
  level: string;
  serviceTime: number;
  channelNum: number;
}

interface PaymentRequest extends OrderNo {
  payAppId: string;
  itemName: string;
  returnUrl: string;
  cancelUrl: string;
  payTypeVersion?: string | false;
  sourceToken?: string;
}

/** What a payer brings back who has approved a payment. */
export interface PayerApproval extends OrderNo {
  payerId?: string;
  custom?: string;
  token?: string;
}

interface PaypalApproval extends PayerApproval {
  payAppId: string;
  payTypeVersion: 'paypal_v2';
}

/** What the cloud calls the orders of each state, where it is asked for a list of them. */
export const listedAs = { all: '', unpaid: '0', unShip: '10', dealDone: '1' };

/** Named where a list is to have the orders for Glintra, too: otherwise the cloud leaves them out. */
export const glintrasToo = ['glintraStrategy'];

export interface OrderListRequest {
  pageNum: number;
  pageSize: number;
  status: string;
  chargeTypeList?: string[];
}

/** What the cloud is asked about orders and their payment. */
export const orderCalls = (post: Post) => ({
  createOrder: (order: OrderRequest) => post<OrderNo>('strategy.order.CreateOrder', order),
  createPayment: (payment: PaymentRequest) =>
    post<{ html?: string } | undefined>('strategy.order.CreatePayment', payment),
  confirmPaypal: (approval: PaypalApproval) =>
    post('strategy.pay.CloudStoragePaypalConfirm', approval, quietly),
  getPayResult: ({ orderNo }: OrderNo) =>
    post<PaymentStatus | undefined>('strategy.pay.GetPayResult', { orderNo }, quietly),
  getPayTypeList: () => post<{ payInfo?: OfferedPayType[] }>('strategy.pay.GetPayTypeList'),

  getOrderList: (request: OrderListRequest, options?: ServicePostOptions) =>
    post<{ orderList?: VasOrder[]; hasNext?: boolean }>('strategy.order.GetOrderList', request, options),
  async getOrderDetail({ orderNo }: OrderNo, options?: ServicePostOptions) {
    const order = await post<VasOrder>('strategy.order.CloudStorageOrderDetailGet', { orderNo }, options);
    return requireField(order, 'orderNo');
  },
  cancelOrder: ({ orderNo }: OrderNo) => post('strategy.order.CloudStorageOrderCancel', { orderNo }),
});
