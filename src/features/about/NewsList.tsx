/*
 * Shows the app's news in a list with a banner above it, each loaded by its own useLoad. The state
 * of the articles goes to the ListView whole, as `shows`, while only the answer is taken from the
 * banner's load, so a banner that fails to load is simply absent. Articles and banner open their
 * web page through openPage, and tellFailure receives what goes wrong there.
 */
import { StyleSheet } from 'react-native';
import { useLoad } from '../../core/screen/useLoad';
import { Card } from '../../core/ui/Card';
import { EmptyView } from '../../core/ui/EmptyView';
import { Image } from '../../core/ui/Image';
import { PageTitle } from '../../core/ui/PageTitle';
import { Text } from '../../core/ui/Text';
import { ListView } from '../../device/components/ListView';
import { Screen } from '../../device/components/Screen';
import { tellFailure } from '../../device/failures';
import { aboutApi, type NewsBanner, type NewsItem } from './aboutApi';
import { openPage } from './openPage';
import { useTexts } from './texts';

/** What is new in the app, one article a row. */
export function NewsList() {
  const t = useTexts();
  // getNews follows the cloud's pages to the end before it answers, which is why the list below
  // can be marked `noMore`.
  const list = useLoad(aboutApi.getNews);
  // There is no answer before the first load ends, and the list needs an array even then.
  const news = list.answer ?? [];
  // The answer is also undefined when the cloud has no banners. The header further waits for at
  // least one article, so a banner does not stand over an empty list.
  const { answer: banner } = useLoad(aboutApi.getNewsBanner);
  const title = t('about:aboutListStr2');

  return (
    <Screen noScroll title={title}>
      <ListView
        apart
        data={news}
        renderItem={(item) => <NewsRow item={item} />}
        shows={list}
        retryText={t('component:refresh')}
        retryId="quvoDocList_reFresh_100002"
        noMore
        emptyView={<EmptyView scene="mobileCommonPicCleandaily" title={t('component:none')} />}
        ListHeaderComponent={
          <>
            <PageTitle>{title}</PageTitle>
            {banner && news.length > 0 && <Banner banner={banner} />}
          </>
        }
      />
    </Screen>
  );
}

function NewsRow({ item: { title, icon, newsUrl } }: { item: NewsItem }) {
  return (
    <Card
      onPress={() => openPage(newsUrl).catch(tellFailure)}
      elementId="quvoDocList_goDocDetail_100001"
      style={styles.row}
    >
      <Text style={styles.rowTitle}>{title}</Text>
      <Image uri={icon} size={72} style={styles.picture} />
    </Card>
  );
}

/**
 * The banner consists of a picture alone, so the label gives a screen reader something to say.
 */
function Banner({ banner: { image, link } }: { banner: NewsBanner }) {
  const t = useTexts();
  return (
    <Card
      onPress={() => openPage(link).catch(tellFailure)}
      role="link"
      label={t('about:aboutListStr2')}
      style={styles.banner}
    >
      <Image uri={image} style={styles.bannerPicture} />
    </Card>
  );
}

/**
 * Picture and padding make up the row's least height, 72 + 2 × 14 = 100, and the title takes the
 * width that the picture leaves.
 */
const styles = StyleSheet.create({
  banner: { marginBottom: 12 },
  bannerPicture: { width: '100%', height: 120 },
  row: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginBottom: 10,
    padding: 14,
  },
  rowTitle: { flex: 1, lineHeight: 22 },
  picture: { borderRadius: 10 },
});
