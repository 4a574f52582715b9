import { amountOf } from '../../../service/amounts';
import { planLevelOf } from '../../../service/planLevels';
import type { Goods, PlanGood } from '../records';

/** A plan that is for sale, whoever sells it. Prices stay as the cloud writes them. */
export interface ForSale {
  id: PlanGood['goodsId'];
  level: string;
  /** How many cameras it covers. */
  cameras: number;
  /** Seconds. */
  serviceTime: number;
  renews: boolean;
  symbol: string;
  /** What the payment centre and the host's analytics call the currency, if not by its symbol. */
  currency?: string;
  price: PlanGood['salePrice'];
  /** What it would cost otherwise. */
  usualPrice?: PlanGood['salePrice'];
  /** What every later period costs, where the first one is cheaper. */
  laterPrice?: PlanGood['salePrice'];
}

/** What a buyer can choose; a later one depends on those before it. */
const choices = ['serviceTime', 'level', 'renews', 'cameras'] as const;

export type Choice = (typeof choices)[number];
export type Wish = Partial<Pick<ForSale, Choice>>;

/**
 * What is for sale for a camera or an account: the shortest first, then the lowest level, subscriptions, and the fewest
 * cameras.
 */
export function forSale({ groupItems = [], multiView }: Goods): ForSale[] {
  return groupItems
    .flatMap(({ goodItems = [] }) => goodItems)
    .map(offerOf)
    .filter((offer) => hasPrice(offer) && offer.cameras >= (Number(multiView) || 0))
    .sort(
      (one, other) =>
        one.serviceTime - other.serviceTime ||
        planLevelOf(other.level).order - planLevelOf(one.level).order ||
        Number(other.renews) - Number(one.renews) ||
        one.cameras - other.cameras,
    );
}

export function offerOf(good: PlanGood): ForSale {
  const { goodsId: id, level = '', salePrice, preferentialPrice } = good;
  const renews = Number(good.isRenew) === 1;
  const isCheaperFirst = renews && Number(good.preferentialPeriod) === 1 && preferentialPrice !== undefined;
  const offer = {
    ...{ id, level, renews },
    symbol: good.curSymbol ?? '',
    cameras: Number(good.channelNum),
    serviceTime: Number(good.serviceTime),
  };
  return isCheaperFirst
    ? { ...offer, price: preferentialPrice, usualPrice: salePrice, laterPrice: salePrice }
    : { ...offer, price: salePrice, usualPrice: readable(good.mktPrice) };
}

/** Nobody can agree to a price that can't be read, now or later. */
export const hasPrice = ({ price, laterPrice = price }: Pick<ForSale, 'price' | 'laterPrice'>) =>
  amountOf(price) !== undefined && amountOf(laterPrice) !== undefined;

const readable = <Price>(price: Price) => (amountOf(price) === undefined ? undefined : price);

/** What fits a wish best. Where it can't be had whole, the number of cameras gives way first, and the length last. */
export function closest(offers: readonly ForSale[], wish: Wish): ForSale | undefined {
  const [best] = choices.reduce((left, choice) => {
    const fitting = left.filter((offer) => offer[choice] === wish[choice]);
    return fitting.length > 0 ? fitting : left;
  }, offers);
  return best;
}

/** What can be chosen in place of a value of an offer, while all that comes before it stays. */
export function alternatives(offers: readonly ForSale[], chosen: ForSale, choice: Choice): ForSale[] {
  const before = choices.slice(0, choices.indexOf(choice));
  const open = offers.filter((offer) => before.every((fixed) => offer[fixed] === chosen[fixed]));
  return [...new Set(open.map((offer) => offer[choice]))].flatMap(
    (value) => closest(open, { ...chosen, [choice]: value }) ?? [],
  );
}
