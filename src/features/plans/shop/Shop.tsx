/*
 * Sells plans for a camera or for the account on a single screen. The goods become sorted offers
 * through forSale, the offers are split into level tabs unless the product has levelChoice, and
 * useChoice settles on one of those shown. That offer feeds the card, the choice and the pay
 * panel, so a pick goes back through choose and reaches them on the next render. Paying hands the
 * offer to useSale, whose state SaleDialogs shares.
 */
import { useEffect } from 'react';
import { sendGoodsClick, sendScreenClick } from '../../../core/reports/analytics';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { LevelPage, NothingForSale } from '../levels/LevelPage';
import { isSameLevel, levelNames, levelOf, levelsOnSale } from '../levels/levelsOnSale';
import { useFront } from '../levels/useFront';
import { useNeeded } from '../planCache';
import { idOf, product } from '../product';
import type { LevelRights } from '../records';
import { useNavigation, useParams } from '../routes';
import { useCamera } from '../useCamera';
import { closest, type ForSale, forSale, type Wish } from './forSale';
import { OfferChoice } from './OfferChoice';
import { SaleDialogs } from './SaleDialogs';
import { SalePanel } from './SalePanel';
import { useChoice } from './useChoice';
import { useGoods } from './useGoods';
import { useSale } from './useSale';
import { useStatus } from './useStatus';

const screenName = 'vPackageGoods';

/** The plans that are for sale, for a camera or for the account: one is chosen and paid. */
export function Shop() {
  const t = useTexts();
  const { push } = useNavigation();
  const params = useParams<'shop'>();
  const camera = useCamera();
  const reading = useGoods(camera);
  // Goods can be there while isCertain is false: they are then what the phone has kept, and the
  // load is still running or has failed.
  const { goods, isCertain } = reading;
  const { answer: rights } = useNeeded('rights');
  const status = useStatus(camera);
  const selling = useSale();

  // With levelChoice the level is one more thing to choose among all offers, so there are no tabs
  // and no filter by page. Without it, the front page limits the offers to its own level.
  const { levelChoice, followsGoods, trackedAs } = product();
  const offers = goods ? forSale(goods) : [];
  const pages = levelChoice ? [] : levelPages(offers, rights);
  const [page, want] = useFront(pages, { first: levelOf(params.initLevel), isCertain });
  const shown = levelChoice ? offers : offers.filter(({ level }) => level === page);
  const { chosen, choose } = useChoice(shown, page);

  useScreenView(screenName);

  // Who has compared the levels comes back with one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the screen is told is news
  useEffect(() => {
    // A level chosen before the goods arrive is not lost: it is stored as a wish, and closest
    // applies it once there are offers.
    const level = levelOf(params.initLevel);
    if (level && levelChoice) choose({ level });
    else if (level) want(level);
  }, [params]);

  function turnTo(level: string) {
    sendScreenClick({ v_element_id: `${screenName}_${level}Tab`, v_screen_name: screenName });
    want(level);
  }

  const tellGoods = (good?: ForSale) =>
    sendGoodsClick({ v_package_name: good?.id, v_service_type: trackedAs, v_service_status: status });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only other goods are news
  useEffect(() => {
    // Depending on the id keeps a render with the same offer from being reported again. It also
    // reports the first offer, which nobody has picked.
    if (followsGoods && chosen) tellGoods(chosen);
  }, [chosen?.id]);

  function pick(change: Wish) {
    choose(change);
    // The choice changes with the next render, so the offer that will result is worked out here
    // from the same merged wish that choose stores. It can differ from the wish: a year for two
    // cameras becomes a year for one where two are not sold.
    if (!followsGoods) tellGoods(closest(shown, { ...chosen, ...change }));
  }

  function showRights() {
    sendScreenClick({ v_element_id: `${screenName}_ViewBenefits`, v_screen_name: screenName });
    push('rights', { ...camera, velkaroPaasFlag: params.velkaroPaasFlag, initLevel: chosen?.level });
  }

  // This has to stay below the hooks, which must run in the same order on each render. Goods
  // without a readable price also end here, as they leave nothing to choose.
  if (!goods || !chosen) return <NothingForSale shows={reading} />;

  return (
    <LevelPage
      level={chosen.level}
      sells
      header={{
        right: (
          <Text size={14} color={colors.white} onPress={showRights} elementId={idOf('shop.rights')}>
            {t('service.introduce.equit')}
          </Text>
        ),
      }}
      card={{
        title: planNameOf(chosen.serviceTime),
        marks: chosen.renews ? [t('service.type.autorenew')] : [],
        lines: [!chosen.renews && { text: t('service.available.days', { day: chosen.serviceTime / day }) }],
      }}
      tabs={{
        tabs: levelNames(pages),
        chosen: page,
        onChoose: turnTo,
        elementId: (name) => idOf(`shop.tab.${name}`),
      }}
      foot={
        <SalePanel
          offer={chosen}
          reading={reading}
          onPay={(payAppId, another) =>
            selling.sell({ offer: chosen, camera, screenName }, payAppId, another)
          }
        />
      }
      over={<SaleDialogs selling={selling} />}
    >
      <OfferChoice
        offers={shown}
        goods={goods}
        chosen={chosen}
        onChoose={pick}
        isForAccount={!camera.deviceId}
      />
    </LevelPage>
  );
}

/** The levels that have a page here. Until it is known what the country has, these are all that are for sale. */
function levelPages(offers: readonly ForSale[], rights: readonly LevelRights[]) {
  const sold = [...new Set(offers.map(({ level }) => level))];
  const inCountry = rights.length > 0 ? rights : sold.map((level) => ({ level }));
  // The name comes from the offers and not from the rights, because the page is compared with an
  // offer's level by ===. A level that the country has but nobody sells gives an empty list, and
  // so no tab.
  return levelsOnSale(inCountry).flatMap(({ level }) => sold.find((name) => isSameLevel(name, level)) ?? []);
}

/**
 * Service times are in seconds: 2,678,400 / 86,400 shows as 31 days.
 */
const day = 86_400;
