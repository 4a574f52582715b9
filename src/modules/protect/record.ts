import { host } from '../../core/bridge/operations';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { ServiceRecord } from '../../core/shell/record';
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
import type { ProtectRoutes } from '../../features/protect/routes';
import { serviceCloudRules } from '../../service/cloudRules';
import { serviceLooks } from '../../service/looks';
import { en } from '../../texts/service/en';
import { zh_CN } from '../../texts/service/zh_CN';
import { planned } from '../PlannedScreen';
import { pictureAddress } from './pictures';

export const protect: ServiceRecord<ProtectRoutes> = {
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
    QuvoProtectGoods: planned,
    QuvoProtectOrderList: planned,
    QuvoProtectOrderDetail: planned,
    QuvoProtectFreeStrategy: planned,
    QuvoProtectFreeStrategyResult: planned,
    QuvoProtectSelectDevice: planned,
    QuvoInspectionTime: planned,
    QuvoReportList: planned,
    QuvoReportDetail: planned,
    QuvoProtectIndex: planned,
    QuvoInspectionHome: planned,
    QuvoProtectSetting: planned,
    QuvoInspectDetection: planned,
    QuvoProtectGift: planned,
    QuvoProtectStrategyList: planned,
    QuvoProtectStrategyDetail: planned,
    QuvoProtectServiceDetail: planned,
    QuvoProtectDataDetail: planned,
    QuvoProtectAIDetection: planned,
    QuvoProtectRenewInfo: planned,
    QuvoReportSolution: planned,
    QuvoProtectUnUsed: planned,
    QuvoProtectResult: planned,
    QuvoProtectUpgrade: planned,
    QuvoProtectGoodsEquity: planned,
    QuvoProtectServiceIntroduce: planned,
    QuvoProtectEquityTable: planned,
    QuvoProtectPayResult: { component: ProtectPayResult },
    QuvoProtectCardPay: { ...planned, swipeBack: false },
    QuvoProtectCardList: { ...planned, swipeBack: false },
    QuvoProtectCardChange: { ...planned, swipeBack: false },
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
