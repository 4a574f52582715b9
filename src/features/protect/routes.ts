import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';
import type { NamedRoutes } from '../plans/routes';

/** A fault that an inspection has found. */
export interface Problem {
  /** Of the report. */
  id: string;
  type: string;
  status: number | string;
}

/** What the module calls the screens of plans. */
export const planRoutes = {
  service: 'QuvoProtectServiceDetail',
  settings: 'QuvoProtectSetting',
  introduction: 'QuvoProtectServiceIntroduce',
  detection: 'QuvoProtectAIDetection',
  plans: 'QuvoProtectIndex',
  plan: 'QuvoProtectStrategyDetail',
  renewal: 'QuvoProtectRenewInfo',
  cameraPlans: 'QuvoProtectStrategyList',
  stock: 'QuvoProtectUnUsed',
  chooser: 'QuvoProtectSelectDevice',
  shop: 'QuvoProtectGoods',
  rights: 'QuvoProtectGoodsEquity',
  comparison: 'QuvoProtectEquityTable',
  upgrade: 'QuvoProtectUpgrade',
  trial: 'QuvoProtectFreeStrategy',
  trialResult: 'QuvoProtectFreeStrategyResult',
  payResult: 'QuvoProtectPayResult',
  result: 'QuvoProtectResult',
  upgraded: 'QuvoProtectResult',
  voucher: 'QuvoProtectGift',
  orders: 'QuvoProtectOrderList',
  order: 'QuvoProtectOrderDetail',
} as const;

/** The screens of the module, with what each is told when it opens. */
export type ProtectRoutes = NamedRoutes<typeof planRoutes> & {
  QuvoInspectionTime: DeviceTriple & { devices?: DeviceTriple[]; orderId?: string };
  QuvoReportList: DeviceTriple & { date?: string };
  QuvoReportDetail: DeviceTriple & { time: string };
  QuvoInspectionHome: DeviceTriple & { from?: string; devices?: DeviceTriple[] };
  QuvoInspectDetection: DeviceTriple;
  QuvoProtectDataDetail: DeviceTriple & {
    humanAlarmStrategy: boolean;
    inspectionStrategy: boolean;
    enter_from?: string;
  };
  QuvoReportSolution: DeviceTriple & Problem;
};

export const { useNavigation, useParams } = routesOf<ProtectRoutes>();
