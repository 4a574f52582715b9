import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';
import type { PlanRoutes } from '../plans/routes';

/** A fault that an inspection has found. */
export interface Problem {
  /** Of the report. */
  id: string;
  type: string;
  status: number | string;
}

/** The screens of the module, with what each is told when it opens. */
export type ProtectRoutes = {
  QuvoProtectGoods: PlanRoutes['shop'];
  QuvoProtectOrderList: PlanRoutes['orders'];
  QuvoProtectOrderDetail: PlanRoutes['order'];
  QuvoProtectFreeStrategy: PlanRoutes['trial'];
  QuvoProtectFreeStrategyResult: PlanRoutes['trialResult'];
  QuvoProtectSelectDevice: PlanRoutes['chooser'];
  QuvoInspectionTime: DeviceTriple & { devices?: DeviceTriple[]; orderId?: string };
  QuvoReportList: DeviceTriple & { date?: string };
  QuvoReportDetail: DeviceTriple & { time: string };
  QuvoProtectIndex: PlanRoutes['plans'];
  QuvoInspectionHome: DeviceTriple & { from?: string; devices?: DeviceTriple[] };
  QuvoProtectSetting: DeviceTriple;
  QuvoInspectDetection: DeviceTriple;
  QuvoProtectGift: PlanRoutes['voucher'];
  QuvoProtectStrategyList: PlanRoutes['cameraPlans'];
  QuvoProtectStrategyDetail: PlanRoutes['plan'];
  QuvoProtectServiceDetail: PlanRoutes['service'];
  QuvoProtectDataDetail: DeviceTriple & {
    humanAlarmStrategy: boolean;
    inspectionStrategy: boolean;
    enter_from?: string;
  };
  QuvoProtectAIDetection: DeviceTriple & { velkaroPaasFlag?: unknown };
  QuvoProtectRenewInfo: PlanRoutes['renewal'];
  QuvoReportSolution: DeviceTriple & Problem;
  QuvoProtectUnUsed: PlanRoutes['stock'];
  QuvoProtectResult: PlanRoutes['result'];
  QuvoProtectUpgrade: PlanRoutes['upgrade'];
  QuvoProtectGoodsEquity: PlanRoutes['rights'];
  QuvoProtectServiceIntroduce: PlanRoutes['introduction'];
  QuvoProtectEquityTable: PlanRoutes['comparison'];
  QuvoProtectPayResult: PlanRoutes['payResult'];
};

export const { useNavigation, useParams } = routesOf<ProtectRoutes>();
