import { host } from '../../core/bridge/operations';
import { glintraLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { serviceCloudRules } from '../../service/cloudRules';
import { en as glintraEn } from '../../texts/glintra/en';
import { en as serviceEn } from '../../texts/service/en';
import { zh_CN } from '../../texts/service/zh_CN';
import { PlannedScreen } from '../PlannedScreen';
import { plannedRoutes } from '../plannedRoutes';

export const glintra: ModuleRecord = {
  key: 'glintra-oversea-tq',
  reportsAs: { name: 'glintra-oversea', version: '5.5.0.112811' },
  mainland: false,
  entries: {
    GlintraAccountIndex: 'AccountIndex',
    GlintraDeviceIndex: 'DeviceIndex',
    GlintraIntroduction: 'Introduction',
    GlintraPayCheckResult: 'PayCheckResult',
    GlintraFreeStrategy: 'FreeStrategy',
    GlintraSettings: 'Settings',
  },
  routes: {
    ...plannedRoutes(
      'AccountIndex',
      'DeviceIndex',
      'Settings',
      'DeviceStrategyList',
      'DataDetailChart',
      'AIImageRecognition',
      'SelectStrategy',
      'StrategyDetail',
      'Introduction',
      'FreePayResult',
      'UpGradeResult',
      'PayResult',
      'Goods',
      'PayCheckResult',
      'EquityCompare',
      'FreeStrategy',
      'FAQ',
      'Upgrade',
      'RenewInfo',
    ),
    SelectDevice: { component: PlannedScreen, swipeBack: false },
  },
  leave: host.exitTqContainer,
  bridge: { values: 'plain', keepsZero: true, rejectsWithRequest: true },
  cloud: serviceCloudRules.glintra,
  texts: {
    tables: { en: () => [serviceEn, glintraEn], zh_CN: () => [zh_CN] },
    codeOf: glintraLanguage,
    alwaysLeftToRight: true,
  },
  models: {},
  savedAs: 'Glintra',
  look: { pressWait: 800, pressedOpacity: 0.8 },
  start: [],
};
