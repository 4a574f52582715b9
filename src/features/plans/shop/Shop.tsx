import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendGoodsClick, sendScreenClick, sendScreenView } from '../../../core/shell/analytics';
import { capitalize } from '../../../core/shell/names';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Text } from '../../../core/ui/Text';
import { useTabSwipe } from '../../../core/ui/useTabSwipe';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Screen } from '../../../service/components/Screen';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { keyOf } from '../cameras';
import { LevelGround } from '../LevelGround';
import { LevelTabs } from '../levels/LevelTabs';
import { PlanCard } from '../PlanCard';
import { useKeptPlans } from '../planCache';
import { idOf, product } from '../product';
import { useNavigation, useParams } from '../routes';
import { useCamera } from '../useCamera';
import { useWords } from '../words';
import { closest, forSale, type Wish } from './forSale';
import { levelPages } from './levelPages';
import { OfferChoice } from './OfferChoice';
import { SaleDialogs } from './SaleDialogs';
import { SalePanel } from './SalePanel';
import { useChoice } from './useChoice';
import { useGoods } from './useGoods';
import { useSale } from './useSale';

const screenName = 'vPackageGoods';

/** The plans that are for sale, for a camera or for the account: one is chosen and paid. */
export function Shop() {
  const t = useTexts();
  const say = useWords();
  const { push } = useNavigation();
  const params = useParams<'shop'>();
  const camera = useCamera();
  const { goods, isCertain, failed, reason, reload } = useGoods(camera);
  const rights = useKeptPlans((kept) => kept.rights);
  const service = useKeptPlans(({ cameras }) => cameras.find(({ key }) => key === keyOf(camera))?.service);
  const selling = useSale();

  const { levelChoice, trackedAs, lookOf } = product();
  const offers = goods ? forSale(goods) : [];
  const pages = levelChoice ? [] : levelPages(offers, rights);
  const [wanted, want] = useState(levelOf(params.initLevel));
  const page = pages.find((name) => name === wanted) ?? pages[0];
  const { chosen, choose } = useChoice(
    levelChoice ? offers : offers.filter(({ level }) => level === page),
    page,
  );
  const swipe = useTabSwipe(pages, page, turnTo);

  useFocusEffect(useCallback(() => sendScreenView({ v_screen_name: screenName }), []));

  // Who has compared the levels comes back with one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the screen is told is news
  useEffect(() => {
    const level = levelOf(params.initLevel);
    if (level && levelChoice) choose({ level });
    else if (level) want(level);
  }, [params]);

  function turnTo(level: string) {
    sendScreenClick({ v_element_id: `${screenName}_${level}Tab`, v_screen_name: screenName });
    want(level);
  }

  function pick(change: Wish) {
    choose(change);
    sendGoodsClick({
      v_package_name: closest(offers, { ...chosen, ...change })?.id,
      v_service_type: trackedAs,
      v_service_status: service?.strategyStatus,
    });
  }

  function showRights() {
    sendScreenClick({ v_element_id: `${screenName}_ViewBenefits`, v_screen_name: screenName });
    push('rights', { ...camera, velkaroPaasFlag: params.velkaroPaasFlag, initLevel: chosen?.level });
  }

  if (!goods || !chosen) {
    return (
      <Screen
        header={{ title: say('name') }}
        loading={!failed && !isCertain}
        failed={failed}
        reason={reason}
        onRetry={reload}
      >
        <EmptyView scene="common_pic_noplan.png" message={t('shop.nothing')} />
      </Screen>
    );
  }

  const look = lookOf(chosen.level);
  return (
    <Screen
      color={colors.white}
      header={{
        color: colors.white,
        background: 'transparent',
        right: (
          <Text size={14} color={colors.white} onPress={showRights} elementId={idOf('shop.rights')}>
            {t('service.introduce.equit')}
          </Text>
        ),
      }}
      background={<LevelGround picture={look.shopGround} shape={375 / 286} color={look.goodsEquityTab} />}
      foot={
        <SalePanel
          offer={chosen}
          isCertain={isCertain}
          failed={failed}
          reason={reason}
          onRetry={reload}
          onPay={(payAppId) => selling.sell({ offer: chosen, camera, screenName }, payAppId)}
        />
      }
      over={<SaleDialogs selling={selling} />}
    >
      <View {...swipe}>
        <PlanCard
          level={chosen.level}
          title={planNameOf(chosen.serviceTime)}
          marks={chosen.renews ? [t('service.type.autorenew')] : []}
          lines={[!chosen.renews && { text: t('service.available.days', { day: chosen.serviceTime / day }) }]}
          style={styles.card}
        />
      </View>
      <View style={styles.sheet}>
        {page && (
          <LevelTabs
            levels={pages}
            chosen={page}
            onChoose={turnTo}
            idFor={(name) => idOf(`shop.tab.${name}`)}
          />
        )}
        <OfferChoice
          offers={levelChoice ? offers : offers.filter(({ level }) => level === page)}
          goods={goods}
          chosen={chosen}
          onChoose={pick}
          isForAccount={!camera.deviceId}
        />
      </View>
    </Screen>
  );
}

/** Others write it in any case. */
const levelOf = (name = '') => capitalize(name.toLowerCase());

const day = 86_400;

const styles = StyleSheet.create({
  card: { marginTop: 40, marginBottom: 20 },
  sheet: {
    gap: 20,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    paddingHorizontal: pageMargin,
    paddingTop: 8,
    paddingBottom: 24,
    backgroundColor: colors.white,
  },
});
