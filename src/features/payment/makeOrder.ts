import type { DeviceTriple } from '../../core/bridge/hostRecords';
import type { FreeTrial, OrderedGood } from './orderCalls';
import { payerStore } from './payer';
import { paymentApi } from './paymentApi';
import { payWayOf } from './payWays';

interface Purchase {
  payAppId: string;
  goods: OrderedGood[];
  device: Partial<DeviceTriple>;
  /** Comes free before the goods are paid for. */
  trial?: FreeTrial;
  /** The plan that the goods replace. */
  upgradeOf?: string;
}

/** Makes an order and gives its number. Nothing is ordered that cannot be paid here. */
export async function makeOrder({ payAppId, goods, device, trial, upgradeOf }: Purchase) {
  if (!payWayOf(payAppId)) throw { code: 'notSupportPayType' };
  const { orderNo } = await paymentApi.createOrder({
    payAppId,
    goodsList: goods,
    ...(upgradeOf
      ? { trial: 0, strategyId: upgradeOf }
      : { ...(trial && { trial: 1, trialData: trial }), ...deviceFields(device) }),
  });
  payerStore.dispatch.payer.update({ newOrder: orderNo });
  return orderNo;
}

/** A device as orders name it. The host says "-1" where there is no product. */
export function deviceFields(device: Partial<DeviceTriple> = {}): Partial<DeviceTriple> {
  const { deviceId, channelId, productId } = device;
  if (!deviceId) return {};
  const hasProduct = productId && productId !== '-1';
  return { deviceId, channelId: channelId || '0', ...(hasProduct && { productId }) };
}
