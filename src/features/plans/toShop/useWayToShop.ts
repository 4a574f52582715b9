import { host } from '../../../core/bridge/operations';
import { useLoad } from '../../../core/screen/useLoad';
import { useTask } from '../../../core/screen/useTask';
import { answerTo } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t } from '../../../service/texts';
import { hasStock } from '../own/stock';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { type ForOwnCamera, useNavigation } from '../routes';
import { say } from '../words';
import { useCanBuy } from './useCanBuy';

export type Goal = 'shop' | 'voucher';

/** Where the way to the shop begins, by which the host's analytics tell its elements. */
export type ShopDoor = 'plans' | 'service' | 'cameraPlans' | 'plan';

/** The way to the shop and to vouchers. What the user has already, or what stands in the way, is asked about first. */
export function useWayToShop({
  at,
  camera,
  onMobileData = false,
  stockFirst = false,
}: {
  at: ShopDoor;
  camera: ForOwnCamera;
  onMobileData?: boolean;
  /** Plans that wait are used without a question. */
  stockFirst?: boolean;
}) {
  const { navigate, isFocused } = useNavigation();
  const { busy, ask } = useTask();
  const canBuy = useCanBuy();
  const obstacle = useLoad(plansApi.getObstacle);
  const stock = useLoad(() => hasStock(camera), { about: camera.deviceId });

  /** What is known about somebody who wants to buy a plan, or to redeem a voucher for one. */
  async function look() {
    const { deviceId, ...rest } = camera;
    const [{ reason, countryIsoCode }, hasPlans, isSold = true] = await Promise.all([
      // What nobody can say stands in nobody's way.
      obstacle.answer ?? plansApi.getObstacle().catch(() => ({ reason: '', countryIsoCode: '' })),
      stock.answer ?? hasStock(camera).catch(() => false),
      deviceId ? product().isSoldFor?.({ deviceId, ...rest }) : undefined,
    ]);
    return { reason, countryIsoCode, hasPlans, isSold };
  }

  async function go(goal: Goal) {
    let known: Awaited<ReturnType<typeof look>> | undefined;
    await ask(async () => {
      known = await look();
    }, tellFailure);
    // Who has gone elsewhere meanwhile is asked nothing.
    const way = known && isFocused() && (await wayTo(goal, known));
    if (way) navigate(way, camera);
  }

  const question = (asked: Parameters<typeof answerTo>[0]) => answerTo({ title: say('notice'), ...asked });

  /** Where the user goes on, if at all, once they have answered what is to be asked first. */
  async function wayTo(
    goal: Goal,
    { reason, countryIsoCode, hasPlans, isSold }: Awaited<ReturnType<typeof look>>,
  ) {
    if (!isSold) {
      await question({ content: say('unfit'), noCancel: true });
      return undefined;
    }
    if (reason === 'thirdAccount') {
      const pressed = await question({
        content: product().askForAddress(countryIsoCode),
        confirmText: t('button.bind'),
        cancelId: idOf(`${at}.account.cancel`),
        confirmId: idOf(`${at}.account.bind`),
      });
      if (pressed === 'confirm') host.openEmailBinding().catch(tellFailure);
      return undefined;
    }
    if (reason === 'noValidDevice') {
      const pressed = await question({
        content: t('device.no.available.device'),
        confirmText: t('button.ok'),
        cancelText: t(goal === 'shop' ? 'button.buy' : 'button.gift'),
        noCancel: !product().soldWithoutCamera,
        cancelId: idOf(`${at}.noCamera.goOn`),
        confirmId: idOf(`${at}.noCamera.stay`),
      });
      return pressed === 'cancel' ? goal : undefined;
    }
    if (onMobileData) {
      const pressed = await question({
        content: t('4GZudiradudurer.alert.openSwitch'),
        cancelId: idOf(`${at}.mobileData.cancel`),
        confirmId: idOf(`${at}.mobileData.goOn`),
      });
      return pressed === 'confirm' ? goal : undefined;
    }
    if (goal === 'voucher' || !hasPlans) return goal;
    if (stockFirst) return 'stock';
    const pressed = await question({
      content: say('useStock'),
      confirmText: t('button.enablePlan'),
      cancelText: t('button.buy'),
      cancelId: idOf(`${at}.stock.buy`),
      confirmId: idOf(`${at}.stock.use`),
    });
    if (pressed === 'confirm') return 'stock';
    return pressed === 'cancel' ? goal : undefined;
  }

  return { busy, go, canBuy, hasStock: stock.answer };
}
