/*
 * Answers the app's general calls with fixed data: web pages, an upgrade notice, news, and a
 * configuration. No handler reads or changes the cloud's state, so the same question gets the same
 * answer at any time. The two log calls accept a report and return nothing. Only the news list
 * looks at its parameters.
 */
import type { CloudCalls } from './family';
import { refuse } from './refuse';

const page = (name: string) => `https://pages.standin.test/${name}`;
const picture = (name: string) => `https://pictures.standin.test/${name}.png`;

/**
 * The articles take these in turn: the fifth, with index 4, has the first headline and picture
 * again, but its own address, `news/5`.
 */
const headlines = [
  'See who rang while you were out',
  'Share a camera with your family, and choose what they may do',
  'Your lamps now wake you slowly',
  'Snapshots that tell a cat from a burglar',
];

/** Twenty articles, so that they come in two pages. */
const news = Array.from({ length: 20 }, (_, index) => ({
  title: headlines[index % headlines.length],
  icon: picture(`news-${index % headlines.length}`),
  newsUrl: page(`news/${index + 1}`),
  index,
}));

export const calls: CloudCalls = {
  'log.event.UserEventLogReport': () => undefined,
  'common.service.GetH5Pages': () => ({
    pages: [
      { type: 'openSourceLicense', url: page('licences') },
      { type: 'privacyPolicy', url: page('privacy') },
      { type: 'userRegisterProtocol', url: page('agreement') },
      { type: 'quvoProtectTQBuy', url: page('plans') },
      { type: 'quvoProtectDetail', url: page('plans/plus') },
    ],
  }),
  'common.service.QueryClientUpgradeInfo': () => ({
    upgradeStatus: 'commonUpgrade',
    updateInfo: 'Faster live view, and a calmer night mode.',
  }),
  'common.service.GetFeatureNewsBanners': () => ({
    banners: [{ image: picture('banner'), link: page('news/1') }],
  }),
  'common.service.GetFeatureNewsList': ({ position, limit }: { position: number; limit: number }) => {
    // Written as a negation so that a missing limit is refused as well as zero or less.
    if (!(limit > 0)) refuse(10003);
    // With a limit of 10, position 0 gives ten articles, `hasMore` true and position 10; asking
    // from there ends at 20 with `hasMore` false.
    const end = position + limit;
    return { news: news.slice(position, end), hasMore: end < news.length, position: end };
  },
  'common.service.GlobalConfigGet': () => ({ h5UrlConfig: { domainAddr: 'https://pages.standin.test' } }),
  'vas.log.ErrorLogReport': () => undefined,
};
