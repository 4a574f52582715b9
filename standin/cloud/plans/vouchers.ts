import type { CloudCalls, CloudState } from '../family';
import { refuse } from '../refuse';
import { type CameraKey, cameraOf } from './cameras';
import { month } from './goods';
import { addPlan, isOver, link, plansOfCamera } from './planState';
import { rightsOf } from './rights';

export interface Voucher {
  /** What the cloud says when it is asked about it. */
  cardStatus: string;
  /** What it says when it is to be redeemed, unless that is a success. */
  refusal?: string;
  level: string;
  seats: number;
  /** Seconds. */
  serviceTime: number;
  cardType?: string;
  isOld?: boolean;
  /** The plan that it became. */
  planId?: number;
}

const voucher = (cardStatus: string, special: Partial<Voucher> = {}): Voucher => ({
  cardStatus,
  level: 'Basic',
  seats: 1,
  serviceTime: month,
  ...special,
});
const good = (special?: Partial<Voucher>) => voucher('cardExistCanUse', special);

/** One for every answer, by the password under its label. */
export const vouchers = (): Record<string, Voucher> => ({
  BASIC1: good(),
  PLUS4: good({ level: 'Plus', seats: 4, serviceTime: 12 * month }),
  OWN2: good({ level: 'Plus', seats: 2, cardType: 'QzPaasQuvoProtect' }),
  OLD1: good({ isOld: true }),
  RENEWS: good({ refusal: 'deviceExistAutoRenewal' }),
  FREE1: good({ refusal: 'deviceAlreadyUsedFreeCard' }),
  ODD1: good({ refusal: 'somethingNew' }),
  USED: voucher('cardExistAlreadyUsed'),
  OTHER: voucher('userAndCardNotMatch'),
  EXPIRED: voucher('cardExpired'),
  NOPLAN: voucher('userNotSubscribe'),
  ODD2: voucher('somethingNew'),
});

const onlyOwnCameras = 13564;

export const voucherCalls: CloudCalls = {
  'vas.protect.CardInfoGet': (
    { cardNo, isMultiCamera }: { cardNo: string; isMultiCamera?: string },
    { plans: { vouchers } },
  ) => {
    const card = vouchers[cardNo];
    if (!card) return { cardStatus: 'cardNotExist' };
    const { cardStatus, level, seats, serviceTime, cardType = '', isOld = false, planId } = card;
    return {
      cardStatus: planId ? 'cardExistAlreadyUsed' : cardStatus,
      attrList: rightsOf(level, 'protect'),
      isNewCard: !isOld,
      channelNum: seats,
      serviceTime,
      level,
      cardType,
      multiView: isMultiCamera === 'true' ? 2 : undefined,
    };
  },
  'vas.protect.CardConsume': ({ cardNo, device }: { cardNo: string; device?: CardDevice }, state) => {
    const card = state.plans.vouchers[cardNo];
    if (!card) return { result: 'cardNotExist' };
    if (card.planId) return { result: 'cardExistAlreadyUsed' };
    if (card.refusal) return { result: card.refusal };
    const camera = device && cameraOf({ ...device, deviceId: device.deviceCode }, state);
    if (camera?.device.foreign) refuse(onlyOwnCameras);
    if (camera && renews(camera.key, state)) return { result: 'deviceExistAutoRenewal' };
    const { level, seats, serviceTime } = card;
    const plan = addPlan(
      { product: 'protect', orderNo: `voucher-${cardNo}`, level, seats, serviceTime, renews: false },
      state,
    );
    card.planId = plan.id;
    if (camera) link(plan, [camera.key], state);
    return { result: 'success', strategyId: plan.id };
  },
};

type CardDevice = Omit<CameraKey, 'deviceId'> & { deviceCode: string };

const renews = (key: string, state: CloudState) =>
  plansOfCamera(key, 'protect', state).some((plan) => plan.renews && !isOver(plan));
