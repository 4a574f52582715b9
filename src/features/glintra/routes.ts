import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';
import type { NamedRoutes } from '../plans/routes';

/** What the module calls the screens of plans. */
export const planRoutes = {
  service: 'DeviceIndex',
  settings: 'Settings',
  introduction: 'Introduction',
  detection: 'AIImageRecognition',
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
  trialResult: 'FreePayResult',
  payResult: 'PayCheckResult',
  result: 'PayResult',
  upgraded: 'UpGradeResult',
} as const;

/** The screens of the module, with what each is told when it opens. */
export type GlintraRoutes = NamedRoutes<typeof planRoutes> & {
  DataDetailChart: DeviceTriple;
  FAQ: undefined;
};

export const { useNavigation, useParams } = routesOf<GlintraRoutes>();
