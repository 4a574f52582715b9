import type { CloudState } from '../family';
import { dueFor } from '../orders/orders';
import { charge } from './payments';

/** What a payer finds at an address outside the app. */
export interface PayerPage {
  title: string;
  /** What is paid, or whose card changes. */
  about: string;
  amount?: string;
  /** Each answer gives the link that it leads to; without one the page just closes. */
  answers: Record<string, () => string | undefined>;
}

/** The payer's page of PayPal, the MoMo wallet or the payment centre, as their addresses open them. */
export function payerPageAt(address: string, state: CloudState): PayerPage | undefined {
  const [place, query = ''] = address.split(/\?(.*)/s);
  if (place.endsWith('/payCenter/index.html')) return payCentre(valuesOf(query), state);
  const id = valuesOf(query).payment;
  const payment = state.payments.begun[id];
  if (!payment) return undefined;

  const { orderNo, itemName, returnUrl, cancelUrl } = payment;
  const about = { about: itemName, amount: amountOf(orderNo, state) };
  const cancel = () => {
    payment.answer = 'cancelled';
    return cancelUrl;
  };
  if (place.startsWith('momo://')) {
    const approve = () => {
      payment.answer = 'approved';
      charge(orderNo, '4', state);
    };
    return {
      title: 'MoMo',
      ...about,
      answers: {
        Pay: () => {
          approve();
          return returnUrl;
        },
        'Pay, and find the own way back': () => {
          approve();
          return undefined;
        },
        Cancel: cancel,
      },
    };
  }
  return {
    title: 'PayPal',
    ...about,
    answers: {
      // Money moves once the app confirms what was approved here.
      Approve: () => {
        payment.answer = 'approved';
        return `${returnUrl}&PayerID=payer-1&custom=${orderNo}&token=${id}`;
      },
      Cancel: cancel,
    },
  };
}

/** The page names the entry that it goes on to in its own query, and adds how the payment ended. */
function payCentre(query: Record<string, string>, state: CloudState): PayerPage {
  if (query.toH5type === 'change') {
    return {
      title: 'Change card',
      about: `Subscription ${query.orderNo}`,
      answers: {
        'Use the card ending in 1881': () => {
          state.cards.subscriptions[query.orderNo] = 'pm_1881';
          return undefined;
        },
        ...inTheApp({ ...query, type: 'change' }),
        'Keep the card': () => undefined,
      },
    };
  }
  const { moduleKey, moduleName = 'QuvoProtectPayResult', ...values } = query;
  const end = (result: string) => {
    const launch = encodeURI(JSON.stringify({ ...values, result }));
    return `quvolife://tq/vas/jump?moduleKey=${moduleKey}&moduleName=${moduleName}&extendParam=${launch}`;
  };
  const pay = (result: string) => () => {
    charge(query.orderNo, '2', state);
    return end(result);
  };
  return {
    title: 'Card payment',
    about: query.itemName ?? query.level ?? 'Order',
    amount: amountOf(query.orderNo, state),
    answers: {
      Pay: pay('success'),
      'Pay, to be delivered later': pay('unship'),
      'Let the bank refuse': () => end('fail'),
      'Leave it unpaid': () => undefined,
      ...inTheApp({ ...query, type: 'pay' }),
    },
  };
}

/** The app has pages for cards of its own. */
function inTheApp(values: Record<string, string>) {
  const open = (entry: string) => () =>
    `quvolife://tq/vas/jump?moduleKey=quvo-protect-tq&moduleName=${entry}&extendParam=${encodeURIComponent(JSON.stringify(values))}`;
  return {
    'Choose a saved card': open('QuvoProtectCardList'),
    'Type another card': open('QuvoProtectCardPay'),
  };
}

function amountOf(orderNo: string, { orders }: CloudState) {
  const order = orders[orderNo];
  return order && `$${dueFor(order)}`;
}

function valuesOf(query: string): Record<string, string> {
  const pairs = query.split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name, value = ''] = pair.split(/=(.*)/s);
      return [name, decodeURIComponent(value)];
    }),
  );
}
