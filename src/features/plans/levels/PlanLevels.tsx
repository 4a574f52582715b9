import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { whole } from '../../../core/cloud/whole';
import { useLoad } from '../../../core/screen/useLoad';
import { sendScreenClick, sendScreenView } from '../../../core/shell/analytics';
import { EmptyView } from '../../../core/ui/EmptyView';
import { useTabSwipe } from '../../../core/ui/useTabSwipe';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { LevelGround } from '../LevelGround';
import { PlanCard } from '../PlanCard';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { useNavigation, useParams } from '../routes';
import { forSale } from '../shop/forSale';
import { useCamera } from '../useCamera';
import { useCanBuy } from '../useCanBuy';
import { useWords } from '../words';
import { LevelTabs } from './LevelTabs';
import { isSameLevel, levelsOnSale } from './levelsOnSale';
import { offerText } from './offerText';
import { RightsBlock } from './RightsBlock';

const screenName = 'vCompareBenefits';

/** What each level gives, and what it costs at least. */
export function PlanLevels() {
  const t = useTexts();
  const say = useWords();
  const { popTo } = useNavigation();
  const { velkaroPaasFlag, initLevel } = useParams<'rights'>();
  const camera = { ...useCamera(), velkaroPaasFlag };
  const canBuy = useCanBuy();
  const { answer, failed, reason, reload } = useLoad(() => readLevels(camera), {
    about: camera.deviceId,
    once: true,
  });
  const [wanted, want] = useState(initLevel);
  const { levels = [], offers = [] } = answer ?? {};
  const shown = levels.find(({ level }) => isSameLevel(level, wanted)) ?? levels[0];
  const swipe = useTabSwipe(levels, shown, ({ level }) => want(level));

  useFocusEffect(useCallback(() => sendScreenView({ v_screen_name: screenName }), []));

  if (!answer || !shown) {
    return (
      <Screen
        header={{ title: say('name') }}
        loading={!answer && !failed}
        failed={failed}
        reason={reason}
        onRetry={reload}
      >
        <EmptyView scene="common_pic_noplan.png" message={t('shop.nothing')} />
      </Screen>
    );
  }

  const { level, attrList = [] } = shown;
  const look = product().lookOf(level);
  const select = () => {
    sendScreenClick({ v_element_id: `${screenName}__Subscribe`, v_screen_name: screenName });
    // The shop from which the user has come stays as it was, but for the level.
    popTo('shop', { ...camera, initLevel: level }, { merge: true });
  };
  return (
    <Screen
      color={colors.white}
      header={{ color: colors.white, background: 'transparent' }}
      background={
        <LevelGround picture={look.strategyDetailBg} shape={750 / 474} color={look.goodsEquityTab} />
      }
      foot={
        <Footer plain shadow style={styles.foot}>
          <Button disabled={!canBuy} onPress={select} elementId={idOf('rights.select')}>
            {t('good.strategy.select')}
          </Button>
        </Footer>
      }
    >
      <View {...swipe}>
        <PlanCard
          level={level}
          title={product().nameOf(level)}
          lines={offers
            .filter((offer) => isSameLevel(offer.level, level))
            .map((offer) => ({ text: offerText(offer) }))}
          style={styles.card}
        />
        <View style={styles.sheet}>
          <LevelTabs
            levels={levels.map((each) => each.level)}
            chosen={level}
            onChoose={want}
            idFor={(each) => idOf(`rights.tab.${each}`)}
          />
          <RightsBlock level={level} rights={attrList} camera={camera} compareId="rights.compare" />
        </View>
      </View>
    </Screen>
  );
}

/** The levels that the shop has for the camera, with their cheapest offers. */
async function readLevels(camera: DeviceTriple) {
  const [{ rights, offers }, goods] = await Promise.all([
    plansApi.getLevels(camera),
    plansApi.getGoods(camera),
  ]);
  return { levels: levelsOnSale(rights, forSale(whole(goods, 'groupItems'))), offers };
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginBottom: 20 },
  sheet: {
    gap: 8,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    paddingHorizontal: pageMargin,
    paddingTop: 8,
    paddingBottom: 32,
    backgroundColor: colors.white,
  },
  foot: { backgroundColor: colors.white },
});
