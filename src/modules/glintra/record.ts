import { host } from '../../core/bridge/operations';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import type { ServiceRecord } from '../../core/shell/record';
import { glintraLanguage } from '../../core/shell/serviceLanguages';
import {
  forget,
  joinLenses,
  readAccount,
  readServiceLaunch,
  restoreCache,
} from '../../core/shell/serviceStart';
import { cacheStore, dataCache } from '../../features/glintra/dataCache';
import { speakNewestTexts } from '../../features/glintra/newerTexts';
import type { GlintraRoutes } from '../../features/glintra/routes';
import { payer, payerStore } from '../../features/payment/payer';
import { GlintraPayResult } from '../../features/payment/servicePayResults';
import { serviceCloudRules } from '../../service/cloudRules';
import { serviceLooks } from '../../service/looks';
import { en as glintraEn } from '../../texts/glintra/en';
import { en as serviceEn } from '../../texts/service/en';
import { zh_CN } from '../../texts/service/zh_CN';
import { planned } from '../PlannedScreen';

export const glintra: ServiceRecord<GlintraRoutes> = {
  key: 'glintra-oversea-tq',
  reportsAs: { name: 'glintra-oversea', version: '5.5.0.112811' },
  timesFirstScreenAs: 'Glintra',
  entries: {
    GlintraAccountIndex: 'AccountIndex',
    GlintraDeviceIndex: 'DeviceIndex',
    GlintraIntroduction: 'Introduction',
    GlintraPayCheckResult: 'PayCheckResult',
    GlintraFreeStrategy: 'FreeStrategy',
    GlintraSettings: 'Settings',
  },
  routes: {
    AccountIndex: planned,
    DeviceIndex: planned,
    Settings: planned,
    DeviceStrategyList: planned,
    DataDetailChart: planned,
    AIImageRecognition: planned,
    SelectStrategy: planned,
    StrategyDetail: planned,
    Introduction: planned,
    FreePayResult: planned,
    UpGradeResult: planned,
    PayResult: planned,
    Goods: planned,
    EquityCompare: planned,
    FreeStrategy: planned,
    FAQ: planned,
    Upgrade: planned,
    RenewInfo: planned,
    PayCheckResult: { component: GlintraPayResult },
    SelectDevice: { ...planned, swipeBack: false },
  },
  leave: host.exitTqContainer,
  leaveFailed: host.gotoAppIndex,
  reportsErrorsAs: 'Glintra',
  bridge: { values: 'plain', keepsZero: true, rejectsWithRequest: true },
  cloud: serviceCloudRules.glintra,
  paymentCloud: serviceCloudRules.payment,
  events: { serviceType: 'Glintra' },
  texts: {
    tables: { en: () => [serviceEn, glintraEn], zh_CN: () => [zh_CN] },
    codeOf: glintraLanguage,
    alwaysLeftToRight: true,
  },
  models: { payer, dataCache },
  routeModule: 'Glintra',
  savedAs: 'Glintra',
  look: serviceLooks.glintra,
  start: [
    restoreCache(() => cacheStore.dispatch.dataCache.clearDeviceDetailList()),
    readServiceLaunch,
    readAccount,
    joinLenses({ sinceHost: '6.8.6' }),
    readApplication,
    speakNewestTexts({ downloads: false }),
    readApplication,
    uncover,
  ],
  meanwhile: [
    () => cacheStore.dispatch.dataCache.getRights(),
    () => cacheStore.dispatch.dataCache.getPrice(),
    () => cacheStore.dispatch.dataCache.fetchGoodsList(),
    () => payerStore.dispatch.payer.pagesHost(),
    () => payerStore.dispatch.payer.payTypes(),
    forget('GlintraUpgradeStatus', 'GlintraUpgradeOrderNo', 'GlintraFreeStatus'),
  ],
};
