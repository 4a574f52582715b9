import { type Planned, routesOf } from '../../core/screen/routesOf';
import type { PaymentReturn } from '../payment/checkPayment';

/** The screens of the module, with what each is told when it opens. */
export type GlintraRoutes = {
  AccountIndex: Planned;
  DeviceIndex: Planned;
  Settings: Planned;
  DeviceStrategyList: Planned;
  DataDetailChart: Planned;
  AIImageRecognition: Planned;
  SelectStrategy: Planned;
  StrategyDetail: Planned;
  Introduction: Planned;
  FreePayResult: Planned;
  UpGradeResult: Planned;
  PayResult: Planned;
  Goods: Planned;
  EquityCompare: Planned;
  FreeStrategy: Planned;
  FAQ: Planned;
  Upgrade: Planned;
  RenewInfo: Planned;
  PayCheckResult: PaymentReturn;
  SelectDevice: Planned;
};

export const { useNavigation, useParams } = routesOf<GlintraRoutes>();
