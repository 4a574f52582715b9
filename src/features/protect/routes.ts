import { type Planned, routesOf } from '../../core/screen/routesOf';
import type { PaymentReturn } from '../payment/checkPayment';

/** The screens of the module, with what each is told when it opens. */
export type ProtectRoutes = {
  QuvoProtectGoods: Planned;
  QuvoProtectOrderList: Planned;
  QuvoProtectOrderDetail: Planned;
  QuvoProtectFreeStrategy: Planned;
  QuvoProtectFreeStrategyResult: Planned;
  QuvoProtectSelectDevice: Planned;
  QuvoInspectionTime: Planned;
  QuvoReportList: Planned;
  QuvoReportDetail: Planned;
  QuvoProtectIndex: Planned;
  QuvoInspectionHome: Planned;
  QuvoProtectSetting: Planned;
  QuvoInspectDetection: Planned;
  QuvoProtectGift: Planned;
  QuvoProtectStrategyList: Planned;
  QuvoProtectStrategyDetail: Planned;
  QuvoProtectServiceDetail: Planned;
  QuvoProtectDataDetail: Planned;
  QuvoProtectAIDetection: Planned;
  QuvoProtectRenewInfo: Planned;
  QuvoReportSolution: Planned;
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
