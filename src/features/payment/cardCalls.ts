import type { OrderNo, Post } from './orderCalls';

/** How a subscription is paid. */
export interface RenewPayInfo {
  /** May end in "_" and the number of the renewal. */
  orderNo: string;
  /** "Card" where a saved card is charged. */
  payType?: string;
  /** The last digits of a card. */
  payWay?: string;
  subDate?: string;
  /** Seconds between two payments. */
  serviceTime: number;
  paymentMethodId?: string;
  payVersion?: string;
  currencySymbol?: string;
  payAmount?: number | string;
  brand?: string;
  goodsId?: number | string;
}

export interface SavedCard {
  id: string;
  /** The last digits. The cloud doesn't know them of every card, nor when it expires. */
  payWay?: string;
  expYear?: string;
  expMonth?: string | number;
  cardBrand: string;
  paymentMethodId: string;
}

/** The holder and the billing address. */
export interface CardHolder {
  email: string | null;
  fullName: string | null;
  line1?: string;
  line2?: string;
  city?: string;
  country?: string;
  postalCode?: string;
  state?: string;
}

export interface CardChange extends CardHolder {
  id: string;
  payWay: string | null;
  expYear: string;
  expMonth: string;
}

export interface Country {
  isoCode: string;
  name: string;
}

/** What opens the bank's confirmation of a card. */
export interface CardSecret {
  clientSecret: string;
  payDetail?: unknown;
}

/** The calls about saved cards also know other ways to pay, by the cloud's names for these. */
interface OfPayType {
  payType?: string;
}

interface CardOfOrder extends OrderNo {
  paymentMethodId: string;
}

interface PrePayment extends OrderNo {
  payAppId: string;
  paymentMethodId?: string | null;
}

/** What the cloud is asked about the cards that pay orders and subscriptions. */
export const cardCalls = (post: Post) => ({
  /** The cloud wants to know of which service a plan is where its card is changed at the centre for all. */
  getRenewInfo: ({ strategyId, chargeType }: { strategyId: string | number; chargeType?: string }) =>
    post<RenewPayInfo>('strategy.order.GetPayInfoByStrategyId', {
      strategyId: Number(strategyId),
      chargeType,
    }),

  getCards: ({ payType = 'Card' }: OfPayType = {}) =>
    post<{ ways?: SavedCard[] }>('strategy.pay.GetPayWayList', { payType }),
  getCardInfo: ({ id }: { id: string }) => post<SavedCard & CardHolder>('strategy.pay.GetPayWayById', { id }),
  addCard: ({ paymentMethodId, payType = 'Card' }: OfPayType & { paymentMethodId: string }) =>
    post('strategy.pay.SavePayWay', { paymentMethodId, payType }),
  updateCard: (card: CardChange) => post('strategy.pay.UpdatePayWayInfo', card),
  deleteCard: ({ id }: { id: string }) => post('strategy.pay.DeletePayWayById', { id }),

  changeSubscribeCard: ({ orderNo, paymentMethodId }: CardOfOrder) =>
    post('strategy.order.UpdatePayWay', { orderNo, paymentMethodId }),
  checkChangeAllSubscribe: ({ orderNo }: OrderNo) =>
    post<{ hasOther?: string }>('strategy.order.HasOtherRenewOrder', { orderNo }),
  changeAllSubscribe: ({ paymentMethodId, orderNo }: CardOfOrder) =>
    post('strategy.order.UpdateAllCardRenewPayWay', { paymentMethodId, orderNo }),

  getCountries: () =>
    post<{ countriesOrRegions?: Country[] }>('user.account.GetCountryList', { enableMultiLanguage: true }),
  isNeedBilling: ({ countryCode }: { countryCode: string }) =>
    post<{ hasAddr?: boolean }>('strategy.pay.GetIsPayAddress', { countryCode }),
  /** The cloud takes the way to pay as a number here. What it isn't told of the card, it hears from the bank. */
  getPayCS: ({ orderNo, payAppId, paymentMethodId = null }: PrePayment) =>
    post<CardSecret>('strategy.order.CreatePrePayment', {
      orderNo,
      payAppId: Number(payAppId),
      paymentMethodId,
    }),
  getSaveCS: ({ payType = 'Card', orderNo }: OfPayType & OrderNo) =>
    post<CardSecret>('strategy.order.CreatePreSave', { payType, orderNo }),
});
