import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { type Planned, routesOf } from '../../core/screen/routesOf';
import type { PaymentReturn } from '../payment/checkPayment';

/** A fault that an inspection has found. */
export interface Problem {
  /** Of the report. */
  id: string;
  type: string;
  status: number | string;
}

/** The screens of the module, with what each is told when it opens. */
export type ProtectRoutes = {
  QuvoProtectGoods: Planned;
  QuvoProtectOrderList: Planned;
  QuvoProtectOrderDetail: Planned;
  QuvoProtectFreeStrategy: Planned;
  QuvoProtectFreeStrategyResult: Planned;
  QuvoProtectSelectDevice: Planned;
  QuvoInspectionTime: DeviceTriple & { devices?: DeviceTriple[]; orderId?: string };
  QuvoReportList: DeviceTriple & { date?: string };
  QuvoReportDetail: DeviceTriple & { time: string };
  QuvoProtectIndex: Planned;
  QuvoInspectionHome: DeviceTriple & { from?: string; devices?: DeviceTriple[] };
  QuvoProtectSetting: DeviceTriple;
  QuvoInspectDetection: DeviceTriple;
  QuvoProtectGift: Planned;
  QuvoProtectStrategyList: Planned;
  QuvoProtectStrategyDetail: Planned;
  QuvoProtectServiceDetail: Planned;
  QuvoProtectDataDetail: Planned;
  QuvoProtectAIDetection: DeviceTriple & { velkaroPaasFlag?: unknown };
  QuvoProtectRenewInfo: Planned;
  QuvoReportSolution: DeviceTriple & Problem;
  QuvoProtectUnUsed: Planned;
  QuvoProtectResult: Planned;
  QuvoProtectUpgrade: Planned;
  QuvoProtectGoodsEquity: Planned;
  QuvoProtectServiceIntroduce: Planned;
  QuvoProtectEquityTable: Planned;
  QuvoProtectPayResult: PaymentReturn;
  QuvoProtectCardPay: Planned;
  QuvoProtectCardList: Planned;
  QuvoProtectCardChange: Planned;
};

export const { useNavigation, useParams } = routesOf<ProtectRoutes>();
