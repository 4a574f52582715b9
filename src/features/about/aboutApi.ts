import { Post } from '../../core/cloud/devicePost';

/** The addresses of the web pages that the app shows, by what they are. */
export type WebPages = Record<'openSourceLicense' | 'privacyPolicy' | 'userRegisterProtocol', string>;

export interface Upgrade {
  upgradeStatus?: string;
  updateInfo?: string;
}

export interface NewsItem {
  title: string;
  icon: string;
  newsUrl: string;
}

export interface NewsBanner {
  image: string;
  link: string;
}

interface NewsPage {
  news?: NewsItem[];
  hasMore: boolean;
  /** Where the next page begins. */
  position: number | string;
}

export const aboutApi = {
  async getH5Pages(): Promise<WebPages> {
    const { pages = [] } = await Post<{ pages?: { type: keyof WebPages; url: string }[] }>(
      'v1/common.service.GetH5Pages',
    );
    return Object.fromEntries(pages.map(({ type, url }) => [type, url])) as WebPages;
  },
  queryUpgrade: () => Post<Upgrade>('v1/common.service.QueryClientUpgradeInfo'),
  async getNewsBanner() {
    const { banners } = await Post<{ banners?: NewsBanner[] }>('v1/common.service.GetFeatureNewsBanners');
    return banners?.[0];
  },

  /** Every article, however many pages they fill. */
  async getNews(): Promise<NewsItem[]> {
    const news: NewsItem[] = [];
    for (let position = 0; ; ) {
      const page = await Post<NewsPage>('v1/common.service.GetFeatureNewsList', { position, limit: 16 });
      const [articles, next] = [page.news ?? [], Number(page.position)];
      news.push(...articles);
      // A page without articles, or the same one again, could be followed by others for ever.
      if (!page.hasMore || articles.length === 0 || !(next > position)) return news;
      position = next;
    }
  },
};
