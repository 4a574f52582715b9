/*
 * Plays the part of the cloud that keeps bank cards and knows which card pays for which
 * subscription. Its state has three parts: `known` holds the card records by payment method,
 * `saved` lists the ones the user keeps, and `subscriptions` links an order to a payment method.
 * Handlers find a card through `savedCard` by its saved id, or through `cardOf` by an order.
 * Deleting a card touches `saved` alone, so an order charged to it still finds its record.
 */
import type { CloudCalls, CloudState } from '../family';
import { goods } from '../orders/goods';
import { type OrderNo, refused } from '../orders/orders';
import { byCard, payable } from '../payments/payments';
import { goodItems, snapshotItems } from '../plans/goods';
import { dateText, plansOf } from '../plans/planState';
import type { PlanRecord } from '../plans/records';
import { refuse } from '../refuse';
import { countriesIn } from './countries';
import { type BankCard, firstCards, type Holder } from './firstCards';

/**
 * Builds new objects at each call, because the handlers write into them and a reset must not see
 * those changes. The saved ids start as `card-1` to `card-3`.
 */
export const firstDay = () => {
  const cards = firstCards();
  return {
    /** Every card that the bank has seen, by payment method. Whole numbers are nowhere. */
    known: Object.fromEntries(cards.map((card) => [card.paymentMethodId, card])),
    saved: cards.map(({ paymentMethodId }, index) => ({ id: `card-${index + 1}`, paymentMethodId })),
    /** By which payment method a subscription is charged, by its order; one that is not here, by the first. */
    subscriptions: {} as Record<string, string>,
    /** Where the law asks for the payer's address. */
    withAddress: ['TH', 'US'],
  };
};

const most = 5;

export const calls: CloudCalls = {
  'strategy.pay.GetPayWayList': (_, { cards }) => ({
    ways: cards.saved.map(({ id, paymentMethodId }) => {
      const { cardBrand, payWay, expYear, expMonth } = cards.known[paymentMethodId];
      // The list leaves out the holder's name and address; `GetPayWayById` returns the whole
      // record.
      return { id, paymentMethodId, cardBrand, payWay, expYear, expMonth };
    }),
  }),
  'strategy.pay.GetPayWayById': ({ id }: Id, state) => ({ id, payType: 'Card', ...savedCard(id, state) }),
  'strategy.pay.SavePayWay': ({ paymentMethodId }: Method, { cards }) => {
    // The limit is checked before the duplicate, so with five cards saved even one of those five
    // is refused.
    if (!cards.known[paymentMethodId] || cards.saved.length >= most) refuse(refused.payment);
    // Saving a card twice succeeds without a second entry.
    if (cards.saved.some((card) => card.paymentMethodId === paymentMethodId)) return;
    cards.saved.push({ id: `card-${Date.now()}`, paymentMethodId });
  },
  'strategy.pay.UpdatePayWayInfo': (
    { id, payWay, ...changes }: Id & Holder & { payWay: null; expYear: string; expMonth: string },
    state,
  ) => {
    // `payWay` arrives as null and is taken out of `changes`; otherwise it would wipe the card's
    // last digits. The write goes into the record in `known`, so subscriptions on this card see it
    // too.
    Object.assign(savedCard(id, state), changes);
  },
  'strategy.pay.DeletePayWayById': ({ id }: Id, state) => {
    // Called only for its refusal when the id is not saved.
    savedCard(id, state);
    state.cards.saved = state.cards.saved.filter((card) => card.id !== id);
  },

  'strategy.pay.GetIsPayAddress': ({ countryCode }: { countryCode: string }, { cards }) => ({
    hasAddr: cards.withAddress.includes(countryCode.toUpperCase()),
  }),
  'user.account.GetCountryList': (_, __, { phone }) => ({ countriesOrRegions: countriesIn(phone.language) }),

  'strategy.order.CreatePrePayment': (
    { orderNo, payAppId, paymentMethodId }: OrderNo & { payAppId: number; paymentMethodId: null },
    state,
  ) => {
    if (payAppId !== 2 || paymentMethodId !== null) refuse(refused.payment);
    return { clientSecret: `${payable(orderNo, state).orderNo}_secret`, payDetail: 'paymentIntent' };
  },
  'strategy.order.CreatePreSave': ({ orderNo }: OrderNo) => ({ clientSecret: `${orderNo}_secret` }),

  'strategy.order.GetPayInfoByStrategyId': ({ strategyId }: { strategyId: number }, state) => {
    // Searches renewing plans only, so the id of a plan that does not renew is refused as unknown.
    const plan = subscriptionsIn(state).find(({ id }) => id === strategyId) ?? refuse(refused.unknown);
    const goodsId = goodsOf(plan, state);
    const terms = {
      subDate: dateText(plan.startAt ?? Date.now()),
      serviceTime: plan.serviceTime,
      orderNo: `${plan.orderNo}_2`,
      currencySymbol: '$',
      payAmount: goods[goodsId].price,
      goodsId,
    };
    // An order paid in another way gets the terms and the name of that way, without card fields.
    if (payNameOf(plan, state) !== byCard) return { ...terms, payType: payNameOf(plan, state) };
    const { paymentMethodId, payWay, cardBrand } = cardOf(plan.orderNo, state);
    return { ...terms, payType: 'Card', payWay, paymentMethodId, payVersion: 'stripe_v2', brand: cardBrand };
  },
  'strategy.order.UpdatePayWay': ({ orderNo, paymentMethodId }: OrderNo & Method, { cards }) => {
    if (!cards.known[paymentMethodId]) refuse(refused.payment);
    cards.subscriptions[orderNo] = paymentMethodId;
  },
  'strategy.order.HasOtherRenewOrder': ({ orderNo }: OrderNo, state) => {
    const { paymentMethodId } = cardOf(orderNo, state);
    const others = paidByCard(state).map((plan) => cardOf(plan.orderNo, state));
    // The order itself is among `others` but cannot differ from itself. With one subscription on
    // `pm_4242` and another on `pm_1881` the answer is the text `true`; with a single one it is
    // `false`.
    return { hasOther: String(others.some((card) => card.paymentMethodId !== paymentMethodId)) };
  },
  'strategy.order.UpdateAllCardRenewPayWay': ({ paymentMethodId }: Method, state) => {
    // Subscriptions paid in another way keep it, since `paidByCard` leaves them out.
    for (const { orderNo } of paidByCard(state)) state.cards.subscriptions[orderNo] = paymentMethodId;
  },
};

type Id = { id: string };
type Method = { paymentMethodId: string };

function savedCard(id: string, { cards }: CloudState): BankCard {
  const card = cards.saved.find((saved) => saved.id === id) ?? refuse(refused.unknown);
  // Returns the record itself, not a copy; `UpdatePayWayInfo` relies on that.
  return cards.known[card.paymentMethodId];
}

const subscriptionsIn = (state: CloudState) =>
  [...plansOf('protect', state), ...plansOf('glintra', state)].filter(({ renews }) => renews);

const paidByCard = (state: CloudState) =>
  subscriptionsIn(state).filter((plan) => payNameOf(plan, state) === byCard);

/** Those of the first day were paid by card. */
const payNameOf = ({ orderNo }: PlanRecord, { orders }: CloudState) => orders[orderNo]?.payName ?? byCard;

/** What was bought, or what is most like a plan of the first day. */
function goodsOf({ orderNo, product, level, serviceTime, seats }: PlanRecord, { orders }: CloudState) {
  const items = product === 'glintra' ? snapshotItems : goodItems;
  // Takes the first renewing item of the same level and duration with room enough: for 3 seats, a
  // `channelNum` of 1 is passed over and 4 will do.
  const alike = items.find(
    (item) =>
      item.isRenew === 1 &&
      item.level === level &&
      item.serviceTime === serviceTime &&
      item.channelNum >= seats,
  );
  // The order's own goods come first, then the similar item, and the first item of the list if
  // nothing matches.
  return orders[orderNo]?.goodsId ?? alike?.goodsId ?? items[0].goodsId;
}

/**
 * An order without an entry in `subscriptions` falls back to the first known card, which is
 * `pm_4242` on the first day.
 */
const cardOf = (orderNo: string, { cards }: CloudState) =>
  cards.known[cards.subscriptions[orderNo]] ?? Object.values(cards.known)[0];
