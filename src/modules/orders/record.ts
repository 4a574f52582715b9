import { serviceLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { en } from '../../texts/service/en';
import { plannedRoutes } from '../plannedRoutes';

export const orders: ModuleRecord = {
  key: 'vas-order-oversea',
  reportsAs: { name: 'vas-order-oversea', version: '5.5.0.103003' },
  mainland: false,
  entries: { VasOrderDetail: 'OrderDetail', VasOrderList: 'OrderList', VasOrderPayResult: 'PayResult' },
  routes: plannedRoutes('OrderList', 'OrderDetail', 'PayResult'),
  bridge: { values: 'plain', keepsZero: true },
  texts: { tables: { en_US: () => [en] }, codeOf: serviceLanguage },
  models: {},
  look: { pressWait: 800, pressedOpacity: 0.8 },
  start: [],
};
