import { daysText } from '../../service/planLengths';
import { planLevelOf } from '../../service/planLevels';
import { planLooks } from '../../service/planLooks';
import { payCentres } from '../payment/payCentre';
import type { PlanProduct } from '../plans/product';
import type { GlintraRoutes } from './routes';

/** Plans for snapshots. */
export const glintraPlans: PlanProduct<keyof GlintraRoutes> = {
  calls: 'vas.glintra',
  goodsType: 'glintraStrategy',
  routes: {
    service: 'DeviceIndex',
    settings: 'Settings',
    introduction: 'Introduction',
    plans: 'AccountIndex',
    plan: 'StrategyDetail',
    renewal: 'RenewInfo',
    cameraPlans: 'DeviceStrategyList',
    stock: 'SelectStrategy',
    chooser: 'SelectDevice',
    shop: 'Goods',
    rights: 'EquityCompare',
    upgrade: 'Upgrade',
    trial: 'FreeStrategy',
    payResult: 'PayCheckResult',
    result: 'PayResult',
  },
  knowsLensesSince: '6.8.6',
  payCentre: payCentres.orders,
  lookOf: () => planLooks.glintra,
  nameOf: (level) => planLevelOf(level).glintra,
  comparison: {
    amounts: { glintraCloudImg: ({ imgSaveDays: days }) => (days ? daysText(days) : undefined) },
    withoutPlan: () => [],
  },
  words: {
    name: 'Glintra',
    noPlans: 'glintra_account_management_no_plan',
    useStock: 'glintra_introduction_subscrib_available_plan_popup',
  },
  ids: {},
};
