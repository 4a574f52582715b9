import { planLevelOf } from '../../service/planLevels';
import type { PlanProduct } from '../plans/product';
import type { ProtectRoutes } from './routes';

/** Plans that protect cameras. */
export const protectPlans: PlanProduct<keyof ProtectRoutes> = {
  calls: 'vas.protect',
  goodsType: 'vipStrategy',
  routes: {
    service: 'QuvoProtectServiceDetail',
    settings: 'QuvoProtectSetting',
    introduction: 'QuvoProtectServiceIntroduce',
    plans: 'QuvoProtectIndex',
    plan: 'QuvoProtectStrategyDetail',
    renewal: 'QuvoProtectRenewInfo',
    cameraPlans: 'QuvoProtectStrategyList',
    stock: 'QuvoProtectUnUsed',
    chooser: 'QuvoProtectSelectDevice',
    shop: 'QuvoProtectGoods',
    upgrade: 'QuvoProtectUpgrade',
    trial: 'QuvoProtectFreeStrategy',
    result: 'QuvoProtectResult',
    voucher: 'QuvoProtectGift',
  },
  knowsLensesSince: '6.9.0',
  switchesDetectionOn: true,
  lookOf: (level) => planLevelOf(level).look,
  words: {
    name: 'page.title.common',
    noPlans: 'service.none.protect',
    useStock: 'inventory.has.tip',
  },
  ids: {},
};
