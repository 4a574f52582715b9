/*
 * Translates the cloud's word for a refused voucher into the key of a text, for the check as well
 * as for redeeming.
 */
import type { PlainText } from '../../../service/texts';

/**
 * A word that is not listed, or none at all, falls back to the general failure text.
 */
const texts: Record<string, PlainText | undefined> = {
  cardNotExist: 'cloudStorageDetail.giftCard.toast.notExist',
  cardExistAlreadyUsed: 'cloudStorageDetail.giftCard.toast.used',
  userAndCardNotMatch: 'cloudStorageDetail.giftCard.toast.notMatch',
  cardExpired: 'cloudStorageDetail.giftCard.toast.expired',
  userNotSubscribe: 'cloudStorageDetail.giftCard.toast.userNotSubscribe',
  deviceExistAutoRenewal: 'cloudStorageDetail.giftCard.toast.renewalOn',
  deviceAlreadyUsedFreeCard: 'cloudStorageDetail.giftCard.toast.used',
};

/** Why a voucher can't be redeemed, by the cloud's own word for it. */
export const refusalOf = (word = ''): PlainText => texts[word] ?? 'error.operateFail';
