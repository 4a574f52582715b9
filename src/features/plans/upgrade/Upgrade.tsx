import { StyleSheet } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { Tabs } from '../../../core/ui/Tabs';
import { Text } from '../../../core/ui/Text';
import { useTabSwipe } from '../../../core/ui/useTabSwipe';
import { colors } from '../../../service/colors';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { LevelPage, NothingForSale } from '../levels/LevelPage';
import { RightsBlock } from '../levels/RightsBlock';
import { useFront } from '../levels/useFront';
import { useRightsOf } from '../levels/useRightsOf';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { type PlanRoutes, useParams } from '../routes';
import { priceText } from '../shop/priceText';
import { SaleDialogs } from '../shop/SaleDialogs';
import { SalePanel } from '../shop/SalePanel';
import { useSale } from '../shop/useSale';
import { useCamera } from '../useCamera';
import { useWords } from '../words';
import { largerPlanFor } from './largerPlanFor';
import { tabsOf, upgradesFor } from './upgrades';

const screenName = 'vPackageDetails';

/** A larger plan in place of one that the user has, whose rest is credited. */
export function Upgrade() {
  const t = useTexts();
  const say = useWords();
  const params = useParams<'upgrade'>();
  const camera = useCamera();
  const reading = useLoad(() => readUpgrades(params), {
    about: params.strategyId,
  });
  const { answer, loading, failed, reason, reload } = reading;
  const selling = useSale();
  const tabs = tabsOf(answer?.offers ?? []);
  const names = tabs.map(({ name }) => name);
  const [front, turnTo] = useFront(names);
  const offerOn = (tab?: string) => tabs.find(({ name }) => name === tab)?.offer;
  const offer = offerOn(front);
  const rights = useRightsOf(offer?.level);
  const swipe = useTabSwipe(names, front, turnTo);

  if (!answer || answer.comes || !offer) {
    return <NothingForSale shows={reading} message={answer?.comes && t('upgrade.onItsWay')} />;
  }

  const { level, cameras, serviceTime, renews, price, usualPrice = price } = offer;
  return (
    <LevelPage
      level={level}
      header={{ title: say('name') }}
      card={{
        title: planNameOf(serviceTime),
        marks: renews ? [t('service.type.autorenew')] : [],
        lines: [
          { icon: 'camera', text: t('device.more', { number: cameras }) },
          { text: priceText(offer, usualPrice) },
        ],
      }}
      swipe={swipe}
      foot={
        <SalePanel
          offer={offer}
          isCertain={!loading && !failed}
          failed={failed}
          reason={reason}
          onRetry={reload}
          onPay={(payAppId) => {
            const upgradeOf = { strategyId: String(params.strategyId), cameras: answer.cameras };
            selling.sell({ offer, camera, upgradeOf, screenName }, payAppId);
          }}
        />
      }
      over={<SaleDialogs selling={selling} />}
    >
      {front && tabs.length > 1 && (
        <Tabs
          tabs={Object.fromEntries(tabs.map(({ name, label }) => [name, label]))}
          chosen={front}
          onChoose={turnTo}
          elementId={(tab) => idOf(`upgrade.tab.${offerOn(tab)?.level}`)}
          color={product().paintOf(level).goodsSelect}
        />
      )}
      <Text size={12} color={colors.subText} style={styles.note}>
        {t('good.plusAutoRenewInfo')}
      </Text>
      <RightsBlock
        level={level}
        rights={rights}
        camera={{ ...camera, velkaroPaasFlag: params.velkaroPaasFlag }}
        compareId="upgrade.compare"
      />
    </LevelPage>
  );
}

/** The credit belongs to the old plan: with one answer, each price holds for the plan that it stands at. */
async function readUpgrades({ strategyId, serviceTime, level, channelNum }: PlanRoutes['upgrade']) {
  const [goods, credit, { cameras, larger }] = await Promise.all([
    plansApi.getUpgrades({ serviceTime, level, channelNum }),
    plansApi.getCredit(strategyId),
    plansApi
      .getPlan(strategyId)
      .then(async ({ plan, cameras }) => ({ cameras, larger: await largerPlanFor(plan) })),
  ]);
  return { offers: larger ? upgradesFor(goods, credit) : [], cameras, comes: larger === 'comes' };
}

const styles = StyleSheet.create({ note: { lineHeight: 18 } });
