import type { CloudCalls, CloudState } from '../family';
import { type OrderNo, refused } from '../orders/orders';
import { payable } from '../payments/payments';
import { dateText, isOver, plansOf } from '../plans/planState';
import { refuse } from '../refuse';
import { countriesIn } from './countries';
import { type BankCard, firstCards, type Holder } from './firstCards';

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
      return { id, paymentMethodId, cardBrand, payWay, expYear, expMonth };
    }),
  }),
  'strategy.pay.GetPayWayById': ({ id }: Id, state) => ({ id, payType: 'Card', ...savedCard(id, state) }),
  'strategy.pay.SavePayWay': ({ paymentMethodId }: Method, { cards }) => {
    if (!cards.known[paymentMethodId] || cards.saved.length >= most) refuse(refused.payment);
    if (cards.saved.some((card) => card.paymentMethodId === paymentMethodId)) return;
    cards.saved.push({ id: `card-${Date.now()}`, paymentMethodId });
  },
  'strategy.pay.UpdatePayWayInfo': (
    { id, payWay, ...changes }: Id & Holder & { payWay: null; expYear: string; expMonth: string },
    state,
  ) => {
    Object.assign(savedCard(id, state), changes);
  },
  'strategy.pay.DeletePayWayById': ({ id }: Id, state) => {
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
    const plan = subscriptionsIn(state).find(({ id }) => id === strategyId) ?? refuse(refused.unknown);
    const { paymentMethodId, payWay, cardBrand } = cardOf(plan.orderNo, state);
    return {
      payType: 'Card',
      payWay,
      subDate: dateText(plan.startAt ?? Date.now()),
      serviceTime: plan.serviceTime,
      orderNo: `${plan.orderNo}_2`,
      paymentMethodId,
      payVersion: 'stripe_v2',
      currencySymbol: '$',
      payAmount: '4.99',
      brand: cardBrand,
      goodsId: 'basic-2-month',
    };
  },
  'strategy.order.UpdatePayWay': ({ orderNo, paymentMethodId }: OrderNo & Method, { cards }) => {
    if (!cards.known[paymentMethodId]) refuse(refused.payment);
    cards.subscriptions[orderNo] = paymentMethodId;
  },
  'strategy.order.HasOtherRenewOrder': ({ orderNo }: OrderNo, state) => {
    const { paymentMethodId } = cardOf(orderNo, state);
    const others = subscriptionsIn(state).map((plan) => cardOf(plan.orderNo, state));
    return { hasOther: String(others.some((card) => card.paymentMethodId !== paymentMethodId)) };
  },
  'strategy.order.UpdateAllCardRenewPayWay': ({ paymentMethodId }: Method, state) => {
    for (const { orderNo } of subscriptionsIn(state)) state.cards.subscriptions[orderNo] = paymentMethodId;
  },
};

type Id = { id: string };
type Method = { paymentMethodId: string };

function savedCard(id: string, { cards }: CloudState): BankCard {
  const card = cards.saved.find((saved) => saved.id === id) ?? refuse(refused.unknown);
  return cards.known[card.paymentMethodId];
}

const subscriptionsIn = (state: CloudState) =>
  [...plansOf('protect', state), ...plansOf('glintra', state)].filter((plan) => plan.renews && !isOver(plan));

const cardOf = (orderNo: string, { cards }: CloudState) =>
  cards.known[cards.subscriptions[orderNo]] ?? Object.values(cards.known)[0];
