import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { requireField } from '../../../core/cloud/requireField';
import { sendScreenClick } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { useNavigation, useParams } from '../routes';
import { forSale } from '../shop/forSale';
import { offerText } from '../shop/priceText';
import { useCanBuy } from '../toShop/useCanBuy';
import { useCamera } from '../useCamera';
import { LevelPage, NothingForSale } from './LevelPage';
import { isSameLevel, levelNames, levelOf, levelsOnSale } from './levelsOnSale';
import { RightsBlock } from './RightsBlock';
import { useFront } from './useFront';

/** What each level gives, and what it costs at least. */
export function PlanLevels() {
  const t = useTexts();
  const screenName = product().screens.levels;
  const { popTo } = useNavigation();
  const { velkaroPaasFlag, initLevel } = useParams<'rights'>();
  const camera = { ...useCamera(), velkaroPaasFlag };
  const canBuy = useCanBuy();
  const reading = useLoad(() => readLevels(camera), {
    about: camera.deviceId,
  });
  const { answer } = reading;
  const { levels = [], offers = [] } = answer ?? {};
  const names = levels.map(({ level }) => level);
  const [front, turnTo] = useFront(names, { first: initLevel });
  const shown = levels.find(({ level }) => level === front);

  useScreenView(screenName);

  if (!answer || !shown) return <NothingForSale shows={reading} />;

  const { level, attrList = [] } = shown;
  const select = () => {
    if (screenName) {
      sendScreenClick({ v_element_id: `${screenName}__Subscribe`, v_screen_name: screenName });
    }
    // The shop from which the user has come stays as it was, but for the level.
    popTo('shop', { ...camera, initLevel: level }, { merge: true });
  };
  return (
    <LevelPage
      level={level}
      card={{
        title: product().nameOf(level),
        lines: offers
          .filter((offer) => isSameLevel(offer.level, level))
          .map((offer) => ({ text: offerText(offer) })),
      }}
      tabs={{
        tabs: levelNames(names),
        chosen: level,
        onChoose: turnTo,
        elementId: (each) => idOf(`rights.tab.${levelOf(each)}`),
      }}
      foot={
        <Footer>
          <Button disabled={!canBuy} onPress={select} elementId={idOf('rights.select')}>
            {t('good.strategy.select')}
          </Button>
        </Footer>
      }
    >
      <RightsBlock level={level} rights={attrList} camera={camera} compareId="rights.compare" />
    </LevelPage>
  );
}

/** The levels that the shop has for the camera, with their cheapest offers. */
async function readLevels(camera: DeviceTriple) {
  const [{ rights, offers }, goods] = await Promise.all([
    plansApi.getLevels(camera),
    plansApi.getGoods(camera),
  ]);
  return { levels: levelsOnSale(rights, forSale(requireField(goods, 'groupItems'))), offers };
}
