import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { type Planned, routesOf } from '../../core/screen/routesOf';
import type { PaymentReturn } from '../payment/checkPayment';
import type { PlanRoutes } from '../plans/routes';

/** The screens of the module, with what each is told when it opens. */
export type GlintraRoutes = {
  AccountIndex: Planned;
  DeviceIndex: PlanRoutes['service'];
  Settings: DeviceTriple;
  DeviceStrategyList: Planned;
  DataDetailChart: DeviceTriple;
  AIImageRecognition: DeviceTriple;
  SelectStrategy: Planned;
  StrategyDetail: Planned;
  Introduction: PlanRoutes['introduction'];
  FreePayResult: Planned;
  UpGradeResult: Planned;
  PayResult: Planned;
  Goods: Planned;
  EquityCompare: Planned;
  FreeStrategy: Planned;
  FAQ: undefined;
  Upgrade: Planned;
  RenewInfo: Planned;
  PayCheckResult: PaymentReturn;
  SelectDevice: Planned;
};

export const { useNavigation, useParams } = routesOf<GlintraRoutes>();
