import { host } from '../../core/bridge/operations';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { ModuleRecord } from '../../core/shell/record';
import { serviceLanguage } from '../../core/shell/serviceLanguages';
import {
  forget,
  joinLenses,
  readAccount,
  readServiceLaunch,
  restoreCache,
  speakHostLanguage,
} from '../../core/shell/serviceStart';
import { payer, payerStore } from '../../features/payment/payer';
import { ProtectPayResult } from '../../features/payment/servicePayResults';
import { cacheStore, dataCache } from '../../features/protect/dataCache';
import { levelList, levelStore } from '../../features/protect/levelList';
import { serviceCloudRules } from '../../service/cloudRules';
import { serviceLooks } from '../../service/looks';
import { en } from '../../texts/service/en';
import { zh_CN } from '../../texts/service/zh_CN';
import { PlannedScreen } from '../PlannedScreen';
import { plannedRoutes } from '../plannedRoutes';
import { pictureAddress } from './pictures';

export const protect: ModuleRecord = {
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
    ...plannedRoutes(
      'QuvoProtectGoods',
      'QuvoProtectOrderList',
      'QuvoProtectOrderDetail',
      'QuvoProtectFreeStrategy',
      'QuvoProtectFreeStrategyResult',
      'QuvoProtectSelectDevice',
      'QuvoInspectionTime',
      'QuvoReportList',
      'QuvoReportDetail',
      'QuvoProtectIndex',
      'QuvoInspectionHome',
      'QuvoProtectSetting',
      'QuvoInspectDetection',
      'QuvoProtectGift',
      'QuvoProtectStrategyList',
      'QuvoProtectStrategyDetail',
      'QuvoProtectServiceDetail',
      'QuvoProtectDataDetail',
      'QuvoProtectAIDetection',
      'QuvoProtectRenewInfo',
      'QuvoReportSolution',
      'QuvoProtectUnUsed',
      'QuvoProtectResult',
      'QuvoProtectUpgrade',
      'QuvoProtectGoodsEquity',
      'QuvoProtectServiceIntroduce',
      'QuvoProtectEquityTable',
    ),
    QuvoProtectPayResult: { component: ProtectPayResult },
    QuvoProtectCardPay: { component: PlannedScreen, swipeBack: false },
    QuvoProtectCardList: { component: PlannedScreen, swipeBack: false },
    QuvoProtectCardChange: { component: PlannedScreen, swipeBack: false },
  },
  leave: host.exitTqContainer,
  leaveFailed: host.gotoAppIndex,
  bridge: { values: 'plain', keepsZero: true },
  cloud: serviceCloudRules.protect,
  events: { goodsLayout: 'TimeFirst' },
  texts: { tables: { en: () => [en], zh_CN: () => [zh_CN] }, codeOf: serviceLanguage },
  models: { payer, levelList, dataCache },
  routeModule: 'QuvoProtect',
  savedAs: 'QuvoProtect',
  look: { ...serviceLooks.protect, pictureAddress },
  start: [
    restoreCache(() => cacheStore.dispatch.dataCache.clearDeviceStrategyStore()),
    readServiceLaunch,
    readAccount,
    joinLenses({ sinceHost: '6.9.0' }),
    speakHostLanguage,
    readApplication,
    uncover,
  ],
  meanwhile: [
    () => cacheStore.dispatch.dataCache.getRights(),
    () => payerStore.dispatch.payer.pagesHost(),
    () => payerStore.dispatch.payer.payTypes(),
    () => levelStore.dispatch.levelList.initEntryConfig(),
    () => cacheStore.dispatch.dataCache.fetchGoodsList(),
    forget('QuvoProtectExitPage', 'QuvoProtectUpgradeOrderNo'),
  ],
};
