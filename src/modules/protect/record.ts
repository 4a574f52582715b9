import { host } from '../../core/bridge/operations';
import { whereabouts } from '../../core/cloud/servicePost';
import { serviceLanguage } from '../../core/language/serviceLanguages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import {
  forget,
  joinLenses,
  readAccount,
  readServiceLaunch,
  restoreCache,
  speakHostLanguage,
} from '../../core/shell/serviceStart';
import { CardChange } from '../../features/cards/CardChange';
import { CardList } from '../../features/cards/CardList';
import { CardPay } from '../../features/cards/CardPay';
import type { CardRoutes } from '../../features/cards/routes';
import { OrderDetail } from '../../features/orders/OrderDetail';
import { OrderList } from '../../features/orders/OrderList';
import type { SellingRecord } from '../../features/orders/orderScreens';
import { askOrdersAhead } from '../../features/orders/useOrderPages';
import { payerStore } from '../../features/payment/payer';
import { readKeptPlans } from '../../features/plans/keptPlans';
import { planCache, planStore } from '../../features/plans/planCache';
import { planScreens } from '../../features/plans/planScreens';
import type { PlansRecord } from '../../features/plans/product';
import { TrialResult } from '../../features/plans/trial/TrialResult';
import { DataOverview } from '../../features/protect/data/DataOverview';
import { DetectionItems } from '../../features/protect/detection/DetectionItems';
import { InspectionHome } from '../../features/protect/inspection/InspectionHome';
import { InspectionTime } from '../../features/protect/inspection/InspectionTime';
import { ReportDetail } from '../../features/protect/inspection/ReportDetail';
import { ReportList } from '../../features/protect/inspection/ReportList';
import { ReportSolution } from '../../features/protect/inspection/ReportSolution';
import { ComparePlans } from '../../features/protect/introduction/ComparePlans';
import { payEarlier } from '../../features/protect/payPlan';
import { protectPlans } from '../../features/protect/protectPlans';
import { type ProtectRoutes, planRoutes } from '../../features/protect/routes';
import { askServiceAhead, CameraService } from '../../features/protect/service/CameraService';
import { ProtectSetting } from '../../features/protect/settings/ProtectSetting';
import { Voucher } from '../../features/protect/voucher/Voucher';
import { serviceTexts } from '../../texts/service/languages';
import { look } from './look';

export const protect: PlansRecord<ProtectRoutes & CardRoutes> & SellingRecord<ProtectRoutes & CardRoutes> = {
  key: 'quvo-protect-tq',
  reportsAs: { name: 'quvo-protect-tq', version: '5.2.8.103113' },
  entries: {
    QuvoProtectGoods: 'QuvoProtectGoods',
    QuvoProtectPayResult: 'QuvoProtectPayResult',
    QuvoProtectOrderList: 'QuvoProtectOrderList',
    QuvoProtectCardPay: 'QuvoProtectCardPay',
    QuvoProtectCardList: 'QuvoProtectCardList',
    QuvoProtectRenewInfo: 'QuvoProtectRenewInfo',
    QuvoProtectOrderDetail: 'QuvoProtectOrderDetail',
    QuvoProtectIndex: 'QuvoProtectIndex',
    QuvoProtectFreeStrategy: 'QuvoProtectFreeStrategy',
    QuvoProtectFreeStrategyResult: 'QuvoProtectFreeStrategyResult',
    QuvoProtectStrategyDetail: 'QuvoProtectStrategyDetail',
    QuvoProtectEquityCompare: 'QuvoProtectEquityTable',
    QuvoProtectServiceDetail: 'QuvoProtectServiceDetail',
    QuvoInspectionHome: 'QuvoInspectionHome',
    QuvoProtectSetting: 'QuvoProtectSetting',
    QuvoProtectServiceIntroduce: 'QuvoProtectServiceIntroduce',
    QuvoProtectAIDetection: 'QuvoProtectAIDetection',
  },
  routes: {
    ...planScreens(planRoutes),
    QuvoProtectOrderList: { component: OrderList, ahead: askOrdersAhead },
    QuvoProtectOrderDetail: { component: OrderDetail },
    QuvoProtectFreeStrategyResult: { component: TrialResult },
    QuvoInspectionTime: { component: InspectionTime },
    QuvoReportList: { component: ReportList },
    QuvoReportDetail: { component: ReportDetail },
    QuvoInspectionHome: { component: InspectionHome },
    QuvoProtectSetting: { component: ProtectSetting },
    QuvoInspectDetection: { component: DetectionItems },
    QuvoProtectGift: { component: Voucher },
    QuvoProtectServiceDetail: { component: CameraService, ahead: askServiceAhead },
    QuvoProtectDataDetail: { component: DataOverview },
    QuvoReportSolution: { component: ReportSolution },
    QuvoProtectEquityTable: { component: ComparePlans },
    QuvoProtectCardPay: { component: CardPay, swipeBack: false },
    QuvoProtectCardList: { component: CardList, swipeBack: false },
    QuvoProtectCardChange: { component: CardChange, swipeBack: false },
  },
  plans: protectPlans,
  orders: {
    routes: { list: 'QuvoProtectOrderList', detail: 'QuvoProtectOrderDetail' },
    pay: payEarlier,
    payId: protectPlans.payId,
  },
  leave: host.exitTqContainer,
  leaveFailed: host.gotoAppIndex,
  bridge: { values: 'plain', keepsZero: true },
  cloud: {
    apiVersion: '838241',
    tellsModule: true,
    toastSeconds: 3,
    whereabouts() {
      const { ext, page } = whereabouts();
      return { ext: JSON.stringify(ext), page };
    },
  },
  events: { layout: { v_screen_name_abtest: 'TimeFirst' } },
  texts: { catalogues: [serviceTexts], codeOf: serviceLanguage },
  keeps: { model: planCache, restore: readKeptPlans, savedAs: 'QuvoProtect' },
  routeModule: 'QuvoProtect',
  look,
  start: [
    restoreCache,
    readServiceLaunch,
    readAccount,
    joinLenses({ sinceHost: protectPlans.knowsLensesSince }),
    speakHostLanguage,
    readApplication,
    uncover,
  ],
  meanwhile: [
    () => planStore.dispatch.planCache.load('rights'),
    () => payerStore.dispatch.payer.pagesHost(),
    () => payerStore.dispatch.payer.payTypes(),
    () => planStore.dispatch.planCache.load('goods'),
    forget('QuvoProtectExitPage', 'QuvoProtectUpgradeOrderNo'),
  ],
};
