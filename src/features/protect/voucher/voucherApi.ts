import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { Post } from '../../../core/cloud/servicePost';
import { hasSeveralLenses } from '../../../core/shell/lenses';
import { product } from '../../plans/product';
import type { Right } from '../../plans/records';

/** What a voucher holds. */
export interface VoucherPlan {
  level?: string;
  /** Seconds. */
  serviceTime: number | string;
  /** How many cameras it covers. */
  channelNum: number | string;
  attrList?: Right[];
  /** False where it was sold for cloud storage, which plans have replaced since. */
  isNewCard?: boolean;
  cardType?: string;
  /** How many lenses the camera has that it is for. */
  multiView?: number | string;
}

export const voucherApi = {
  async check(cardNo: string, camera?: DeviceTriple) {
    const several =
      camera && (await hasSeveralLenses(camera, product().knowsLensesSince).catch(() => undefined));
    return Post<VoucherPlan & { cardStatus?: string }>('vas.protect.CardInfoGet', {
      cardNo,
      ...(camera && { productId: camera.productId }),
      ...(several !== undefined && { isMultiCamera: String(several) }),
    });
  },

  /** The screen says itself what has become of it: an answer that is lost must not look like a no. */
  redeem: (cardNo: string, camera?: DeviceTriple) =>
    Post<{ result?: string; strategyId: number }>(
      'vas.protect.CardConsume',
      {
        cardNo,
        ...(camera && {
          device: {
            deviceCode: camera.deviceId,
            channelId: camera.channelId,
            productId: camera.productId,
          },
        }),
      },
      { silent: true },
    ),
};
