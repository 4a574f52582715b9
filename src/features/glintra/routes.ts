import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';
import type { PaymentReturn } from '../payment/checkPayment';
import type { PlanRoutes } from '../plans/routes';

/** The screens of the module, with what each is told when it opens. */
export type GlintraRoutes = {
  AccountIndex: PlanRoutes['plans'];
  DeviceIndex: PlanRoutes['service'];
  Settings: DeviceTriple;
  DeviceStrategyList: PlanRoutes['cameraPlans'];
  DataDetailChart: DeviceTriple;
  AIImageRecognition: DeviceTriple;
  SelectStrategy: PlanRoutes['stock'];
  StrategyDetail: PlanRoutes['plan'];
  Introduction: PlanRoutes['introduction'];
  FreePayResult: PlanRoutes['trialResult'];
  UpGradeResult: PlanRoutes['upgraded'];
  PayResult: PlanRoutes['result'];
  Goods: PlanRoutes['shop'];
  EquityCompare: PlanRoutes['rights'];
  FreeStrategy: PlanRoutes['trial'];
  FAQ: undefined;
  Upgrade: PlanRoutes['upgrade'];
  RenewInfo: PlanRoutes['renewal'];
  PayCheckResult: PaymentReturn;
  SelectDevice: PlanRoutes['chooser'];
};

export const { useNavigation, useParams } = routesOf<GlintraRoutes>();
