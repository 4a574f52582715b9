import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendScreenClick, sendScreenView } from '../../../core/reports/analytics';
import { useFirstScreen } from '../../../core/reports/firstScreen';
import { useLoad } from '../../../core/screen/useLoad';
import { EmptyView } from '../../../core/ui/EmptyView';
import { HeaderIcon } from '../../../core/ui/HeaderIcon';
import { List } from '../../../core/ui/List';
import { Tabs } from '../../../core/ui/Tabs';
import { Text } from '../../../core/ui/Text';
import { useTabSwipe } from '../../../core/ui/useTabSwipe';
import { pageMargin } from '../../../core/ui/window';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useAwaitedOrders } from '../awaitedOrders';
import { isRunning } from '../cameras';
import { OwnPlanCard } from '../OwnPlanCard';
import { planStore, useKeptPlans } from '../planCache';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { noCamera, type PlansTab, useNavigation, useParams } from '../routes';
import { BuyBar } from '../toShop/BuyBar';
import { say } from '../words';
import { remindOfPlans } from './remindOfPlans';

const tabs: PlansTab[] = ['using', 'waiting'];

/** All plans of the account: those that protect cameras, and those that wait to be put to use. */
export function MyPlans() {
  const t = useTexts();
  const { Announcement, remindsAtOnce, routes, screens, sorts } = product();
  const { navigate, push } = useNavigation();
  const params = useParams<'plans'>();
  const { tablabelIndex } = params;
  const [tab, setTab] = useState<PlansTab>(tabOf(tablabelIndex));
  const plans = useKeptPlans((kept) => kept.plans);
  const news = useLoad(() => plansApi.getPlans(), {
    keep: ({ plans }) => planStore.dispatch.planCache.keep({ plans }),
  });
  const { answer, loading, reload } = news;
  useAwaitedOrders(plans);
  const sorted = [...(plans ?? [])].sort(sorts.plans);
  const waiting = sorted.filter(({ strategyStatus }) => strategyStatus === 'waiting');
  const running = sorted.filter(isRunning);
  const screenName = tab === 'using' ? 'vInservice' : 'vDeactivated';

  useFirstScreen(routes.plans, !loading);
  useEffect(() => {
    sendScreenView({ v_screen_name: screenName });
  }, [screenName]);

  // Who comes back with a new plan is led to where it is.
  useEffect(() => {
    if (params.tablabelIndex) setTab(tabOf(params.tablabelIndex));
  }, [params]);

  const remind = async () => {
    if (answer && (await remindOfPlans(answer, reload))) setTab('waiting');
  };
  const isThere = answer !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each look at all plans
  useEffect(() => {
    if (isThere && remindsAtOnce && !tablabelIndex) remind();
  }, [isThere]);

  function choose(next: PlansTab) {
    if (next === tab) return;
    setTab(next);
    if (next === 'waiting' && !remindsAtOnce) remind();
  }
  const swipe = useTabSwipe(tabs, tab, choose);

  const introduce = () => {
    sendScreenClick({
      v_element_id: 'vInventory_IntroduceIcon',
      v_screen_name: screens['plans.introduction'] ?? screenName,
    });
    navigate('introduction', noCamera);
  };
  return (
    <Screen
      noScroll
      header={{
        title: say('name'),
        right: (
          <HeaderIcon
            icon="guide"
            label={t('service.introduce.title')}
            onPress={introduce}
            elementId={idOf('plans.introduction')}
          />
        ),
      }}
      shows={{ ...news, answer: plans }}
      foot={
        <BuyBar
          at="plans"
          camera={noCamera}
          screenName={screens['plans.subscribe'] ?? screenName}
          clickName="vInservice"
        />
      }
      over={Announcement && <Announcement />}
    >
      <Tabs
        tabs={{ using: t('tabs.InService'), waiting: t('tabs.Deactivate') }}
        chosen={tab}
        onChoose={choose}
        elementId={idOf('plans.tab')}
      />
      <View style={styles.page} {...swipe}>
        <List
          key={tab}
          data={tab === 'using' ? running : waiting}
          keyExtractor={({ id }) => String(id)}
          initialNumToRender={5}
          gap={12}
          contentContainerStyle={styles.plans}
          ListHeaderComponent={
            <Text size={17} bold role="heading" style={styles.heading}>
              {t('service.list.title')}
            </Text>
          }
          instead={<EmptyView scene="common_pic_noplan" message={say('noPlans')} />}
          renderItem={(plan) => (
            <OwnPlanCard
              plan={plan}
              arrow
              onPress={() => push('plan', { ...noCamera, strategyId: plan.id })}
              elementId={idOf(`plans.${tab}`)}
            />
          )}
        />
      </View>
    </Screen>
  );
}

/** What the host calls the tab, depending on the product. */
const waitingTabs: (string | undefined)[] = ['waiting', 'notUsing'];

const tabOf = (name?: string): PlansTab => (waitingTabs.includes(name) ? 'waiting' : 'using');

const styles = StyleSheet.create({
  heading: { paddingHorizontal: pageMargin },
  page: { flex: 1 },
  plans: { paddingVertical: pageMargin, paddingBottom: 40 },
});
