/*
 * Shows the app's news as a list that can be pulled to refresh, under a title that appears in the
 * header bar once it has been scrolled away. useNews holds the articles and a state of loading,
 * loaded or failed, which the page passes on to the ListView. Its `reload` serves the pull, the
 * retry link and each return to the page. A press on an article goes through openPage, and a
 * failure there ends in a toast.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { host } from '../../core/bridge/operations';
import { appStore } from '../../core/shell/deviceApp';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { Empty } from '../../device/components/Empty';
import { ListView } from '../../device/components/ListView';
import { PageTitle } from '../../device/components/PageTitle';
import { Screen } from '../../device/components/Screen';
import { aboutApi, type NewsBanner, type NewsItem } from './aboutApi';
import { openPage } from './openPage';
import { tellFailure } from './tellFailure';
import { useTexts } from './texts';

/** What is new in the app, one article a row. */
export function DescriptionDocList() {
  const t = useTexts();
  const { news, banner, state, reload } = useNews();
  // The bar stays without a title until the list has moved 8 beyond the height of its own title:
  // with a measured height of 60, an offset of 67 leaves the bar empty and 68 fills it.
  const [titleInBar, setTitleInBar] = useState(false);
  const [titleHeight, setTitleHeight] = useState(0);
  // When this is set, going back leaves through `host.exitApp`; otherwise Screen gets no handler
  // for it.
  const openedByHost = appStore.useStore(({ app }) => app.extendParam.needBackToHome);
  const title = t('about:aboutListStr2');

  return (
    <Screen
      noScroll
      header={{ title: titleInBar ? title : '', onBack: openedByHost ? host.exitApp : undefined }}
    >
      <ListView
        data={news}
        renderItem={(item) => <NewsRow item={item} />}
        refreshing={state === 'loading'}
        onRefresh={reload}
        failed={state === 'failed'}
        noMore
        emptyView={<Empty title={t('component:none')} />}
        failedView={
          <Empty
            failed
            link={t('component:refresh')}
            onPress={reload}
            elementId="quvoDocList_reFresh_100002"
          />
        }
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setTitleInBar(nativeEvent.contentOffset.y >= titleHeight + 8)}
        ListHeaderComponent={
          <>
            <View onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height)}>
              <PageTitle>{title}</PageTitle>
            </View>
            {banner && news.length > 0 && <Banner banner={banner} />}
          </>
        }
      />
    </Screen>
  );
}

/** The articles and the banner over them, loaded each time the page is looked at. */
function useNews() {
  const [news, setNews] = useState<NewsItem[]>([]);
  const [banner, setBanner] = useState<NewsBanner>();
  // Starting as loading keeps a list that has not been asked for yet from passing as loaded and
  // empty.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  // The empty dependency list keeps this function the same across renders. A new one each time
  // would restart the focus effect below, which sets state and so renders again, without end.
  // Failures end up in `state`, so the promise does not reject and callers need not wait for it.
  const reload = useCallback(async () => {
    setState('loading');
    try {
      // Earlier articles stay in place until the whole new list has arrived, and also when the
      // request fails.
      setNews(await aboutApi.getNews());
      setState('loaded');
    } catch {
      setState('failed');
    }
  }, []);

  useFocusEffect(
    useCallback(() => {
      // The promise is not returned, because useFocusEffect takes a returned value for its cleanup
      // function.
      reload();
      aboutApi
        .getNewsBanners()
        .then(({ banners }) => setBanner(banners[0]))
        .catch(() => undefined);
    }, [reload]),
  );

  return { news, banner, state, reload };
}

/**
 * An empty address makes openPage reject before the host is called; the catch then shows the same
 * toast as for a host that fails.
 */
function NewsRow({ item: { title, icon, newsUrl } }: { item: NewsItem }) {
  const theme = useTheme();
  return (
    <Touchable
      onPress={() => openPage(newsUrl).catch(tellFailure)}
      elementId="quvoDocList_goDocDetail_100001"
      style={[styles.row, { backgroundColor: theme.surface }]}
    >
      <Text numberOfLines={3} style={styles.rowTitle}>
        {title}
      </Text>
      <Image uri={icon} size={72} style={styles.picture} />
    </Touchable>
  );
}

/**
 * The picture fills the width between the margins at a fixed height, so its own proportions do not
 * move the list.
 */
function Banner({ banner: { image, link } }: { banner: NewsBanner }) {
  return (
    <Touchable onPress={() => openPage(link).catch(tellFailure)} role="link" style={styles.banner}>
      <Image uri={image} style={styles.bannerPicture} />
    </Touchable>
  );
}

/**
 * The row's least height is the picture with its padding, 72 + 2 × 14 = 100; a title of more lines
 * can make it taller.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: 16, marginBottom: 12 },
  bannerPicture: { width: '100%', height: 120, borderRadius: 14 },
  row: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 10,
    padding: 14,
    borderRadius: 14,
  },
  rowTitle: { flex: 1, lineHeight: 22 },
  picture: { borderRadius: 10 },
});
