import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Tabs, type TabsProps } from '../../../core/ui/Tabs';
import { useTabSwipe } from '../../../core/ui/useTabSwipe';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Screen, type ScreenProps } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { LevelGround } from '../LevelGround';
import { PlanCard, type PlanCardProps } from '../PlanCard';
import { product } from '../product';
import { say } from '../words';

/** A page in the colours of a level: a card on its picture, and everything else on a sheet below. */
export function LevelPage({
  level,
  sells = false,
  header,
  card,
  tabs,
  children,
  ...page
}: {
  level: string;
  /** A taller picture leads into the shop. */
  sells?: boolean;
  header?: ScreenProps['header'];
  card: Omit<PlanCardProps, 'level'>;
  /** Lead to the levels beside this one, as a swipe does. */
  tabs: Omit<TabsProps<string>, 'color' | 'position'>;
  children: ReactNode;
} & Pick<ScreenProps, 'foot' | 'over'>) {
  const { strategyDetailBg, shopGround, goodsEquityTab, goodsSelect } = product().paintOf(level);
  const names = Object.keys(tabs.tabs);
  const swipe = useTabSwipe(names, tabs.chosen, tabs.onChoose);
  return (
    <Screen
      {...page}
      color={colors.white}
      header={{ ...header, color: colors.white, background: 'transparent' }}
      background={
        <LevelGround
          picture={sells ? shopGround : strategyDetailBg}
          shape={sells ? 375 / 286 : 750 / 474}
          color={goodsEquityTab}
        />
      }
    >
      <View {...swipe}>
        <PlanCard level={level} {...card} style={[styles.card, sells && styles.lower]} />
        <View style={styles.sheet}>
          {names.some(Boolean) && <Tabs {...tabs} color={goodsSelect} />}
          {children}
        </View>
      </View>
    </Screen>
  );
}

/** Stands in for such a page until it is known what is for sale, and where nothing is. */
export function NothingForSale({
  shows,
  message,
}: Pick<ScreenProps, 'shows'> & { message?: string | false }) {
  const t = useTexts();
  return (
    <Screen shows={shows} header={{ title: say('name') }}>
      <EmptyView scene="common_pic_noplan" message={message || t('shop.nothing')} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginBottom: 20 },
  lower: { marginTop: 40 },
  sheet: {
    gap: 16,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    paddingHorizontal: pageMargin,
    paddingTop: 8,
    paddingBottom: 32,
    backgroundColor: colors.white,
  },
});
