import type { DeviceTriple } from '../../core/bridge/hostRecords';
import type { FreeTrial, OrderRequest } from './orderCalls';
import { paymentApi } from './paymentApi';
import { payWayOf } from './payWays';

export interface Purchase extends Pick<OrderRequest, 'payAppId' | 'goodsList'> {
  device?: Partial<DeviceTriple>;
  /** Comes free before the goods are paid for. */
  trial?: FreeTrial;
  /** The plan that the goods replace. */
  upgradeOf?: string;
}

/** Makes an order and gives its number. Nothing is ordered that cannot be paid here. */
export async function makeOrder(purchase: Purchase) {
  if (!payWayOf(purchase.payAppId)) throw { code: 'notSupportPayType' };
  const { orderNo } = await paymentApi.createOrder(orderRequest(purchase));
  return orderNo;
}

function orderRequest({ payAppId, goodsList, device, trial, upgradeOf }: Purchase): OrderRequest {
  if (upgradeOf) return { payAppId, goodsList, trial: 0, strategyId: upgradeOf };
  return { payAppId, goodsList, ...(trial && { trial: 1, trialData: trial }), ...deviceFields(device) };
}

/** A device as orders name it. The host says "-1" where there is no product. */
export function deviceFields(device: Partial<DeviceTriple> = {}): Partial<DeviceTriple> {
  const { deviceId, channelId, productId } = device;
  if (!deviceId) return {};
  const hasProduct = productId && productId !== '-1';
  return { deviceId, channelId: channelId || '0', ...(hasProduct && { productId }) };
}
