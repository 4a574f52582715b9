import { Post } from '../../core/cloud/servicePost';

/** What a level of protection offers in the user's country. */
export interface LevelRights {
  level: string;
}

/** The cheapest offer, as a button names it. */
export interface CheapOffer {
  symbol: string;
  salePrice: number | string;
}

export interface ConsumerGoods {
  groupItems?: { goodItems?: { level?: string }[] }[];
}

export interface Question {
  question: string;
}

interface CountryRights {
  rightsList?: LevelRights[];
  cheapList?: CheapOffer[];
}

/** What is for sale to this user, and what it gives. */
export const plansApi = {
  getCountryRights: (params: { goodsType?: string; cheapType?: string }) =>
    Post<CountryRights>('goods.info.GetCountryRights', params),
  getConsumerGoods: (params: { goodsType: string; needCountryRights?: 'needRights' }) =>
    Post<ConsumerGoods>('goods.info.GetConsumerGoods', params),
  getCheapGoods: (chargeType: string) =>
    Post<{ cheapList?: CheapOffer[] }>('goods.info.GetCheapGoods', { chargeType }),
  getQuestions: (chargeType: string) =>
    Post<{ items?: Question[] }>('charge.info.GetVasFAQList', { chargeType }),
};
