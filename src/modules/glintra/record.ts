import { serviceLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { en } from '../../texts/service/en';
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
  bridge: { values: 'plain', keepsZero: true, rejectsWithRequest: true },
  texts: { tables: { en_US: () => [en] }, codeOf: serviceLanguage, alwaysLeftToRight: true },
  models: {},
  savedAs: 'Glintra',
  look: { pressWait: 800, pressedOpacity: 0.8 },
  start: [],
};
