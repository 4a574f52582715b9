import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendScreenView } from '../../core/reports/analytics';
import { useFirstScreen } from '../../core/reports/firstScreen';
import { useInFront } from '../../core/screen/useInFront';
import { record } from '../../core/shell/record';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { EmptyView } from '../../core/ui/EmptyView';
import { Tabs } from '../../core/ui/Tabs';
import { Text } from '../../core/ui/Text';
import { useTabSwipe } from '../../core/ui/useTabSwipe';
import { pageMargin } from '../../core/ui/window';
import { PagedList } from '../../service/components/PagedList';
import { Screen } from '../../service/components/Screen';
import { useTexts } from '../../service/texts';
import { OrderRow } from './OrderRow';
import { orderScreens } from './orderScreens';
import { useNavigation, useParams } from './routes';
import { orderTabs, tabOf, useOrderPages } from './useOrderPages';

/** So many orders fill a phone; the others are drawn once these are seen. */
const screenful = 4;

/** The account's orders of every service, by what has become of them. */
export function OrderList() {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { type } = useParams<'list'>();
  const {
    routes: { list },
    countsListViews,
  } = orderScreens();
  const pages = useOrderPages(tabOf(type));
  useFirstScreen('OrderList', pages.state === 'loaded');

  useFocusEffect(
    useCallback(() => {
      if (countsListViews) sendScreenView({ v_screen_name: 'vOrderList', v_service_type: 'Order' });
    }, [countsListViews]),
  );
  // An order may have been paid or cancelled while the list was out of sight.
  useInFront(() => {
    pages.reload();
    return undefined;
  });

  const swipe = useTabSwipe(orderTabs, pages.tab, pages.choose);
  const tabs = {
    all: t('myService.order.all'),
    unpaid: t('myService.order.unpaid'),
    unShip: t('myService.order.unShip'),
    dealDone: t('myService.order.dealDone'),
  };
  const open = (orderNo: string, openPay: '' | '1') => navigate('detail', { orderNo, openPay });

  return (
    <Screen
      noScroll
      header={{
        title: t('common.title.order'),
        right: serviceConfig.onTestHost && <Text size={12} dim>{`v${record().reportsAs.version}`}</Text>,
      }}
    >
      <Tabs tabs={tabs} chosen={pages.tab} onChoose={pages.choose} elementId={`${list}_tab_763468`} />
      <View style={styles.page} {...swipe}>
        <PagedList
          pages={pages}
          initialNumToRender={screenful}
          gap={12}
          keyExtractor={({ orderNo }) => orderNo}
          renderItem={(order) => (
            <OrderRow
              order={order}
              idPrefix={list}
              onOpen={() => open(order.orderNo, '')}
              onPay={() => open(order.orderNo, '1')}
            />
          )}
          emptyView={<EmptyView scene="noOrder" message={t('myService.order.noOrder')} />}
          contentContainerStyle={pages.rows.length > 0 && styles.rows}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingVertical: pageMargin },
});
