import { StyleSheet } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { Text } from '../../../core/ui/Text';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { LevelPage, NothingForSale } from '../levels/LevelPage';
import { RightsBlock } from '../levels/RightsBlock';
import { useFront } from '../levels/useFront';
import { useRightsOf } from '../levels/useRightsOf';
import { useEndOfRenewal } from '../own/useEndOfRenewal';
import { plansApi } from '../plansApi';
import { idOf } from '../product';
import { type PlanRoutes, useParams } from '../routes';
import { priceText } from '../shop/priceText';
import { SaleDialogs } from '../shop/SaleDialogs';
import { SalePanel } from '../shop/SalePanel';
import { useSale } from '../shop/useSale';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { largerPlanFor } from './largerPlanFor';
import { tabOf, tabsOf, upgradesFor } from './upgrades';

const screenName = 'vPackageDetails';

/** A larger plan in place of one that the user has, whose rest is credited. */
export function Upgrade() {
  const t = useTexts();
  const params = useParams<'upgrade'>();
  const camera = useCamera();
  const reading = useLoad(() => readUpgrades(params), {
    about: params.strategyId,
  });
  const { answer } = reading;
  useEndOfRenewal(params.strategyId, answer?.comes === true);
  const selling = useSale();
  const { offers = [] } = answer ?? {};
  const [front, turnTo] = useFront(offers.map(tabOf));
  const offerOn = (tab: string) => offers.find((offer) => tabOf(offer) === tab);
  const offer = offerOn(front);
  const rights = useRightsOf(offer?.level);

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
      tabs={{
        tabs: offers.length > 1 ? tabsOf(offers) : {},
        chosen: front,
        onChoose: turnTo,
        elementId: (tab) => idOf(`upgrade.tab.${offerOn(tab)?.level}`),
      }}
      foot={
        <SalePanel
          offer={offer}
          reading={reading}
          onPay={(payAppId, another) => {
            const upgradeOf = { strategyId: String(params.strategyId), cameras: answer.cameras };
            return selling.sell({ offer, camera, upgradeOf, screenName }, payAppId, another);
          }}
        />
      }
      over={<SaleDialogs selling={selling} />}
    >
      <Text size={12} dim style={styles.note}>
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
