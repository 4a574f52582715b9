import { host } from '../../core/bridge/operations';
import { ordersLanguage } from '../../core/shell/languages';
import type { ModuleRecord } from '../../core/shell/record';
import { serviceCloudRules } from '../../service/cloudRules';
import { en } from '../../texts/service/en';
import { zh_CN } from '../../texts/service/zh_CN';
import { plannedRoutes } from '../plannedRoutes';

export const orders: ModuleRecord = {
  key: 'vas-order-oversea',
  reportsAs: { name: 'vas-order-oversea', version: '5.5.0.103003' },
  mainland: false,
  entries: { VasOrderDetail: 'OrderDetail', VasOrderList: 'OrderList', VasOrderPayResult: 'PayResult' },
  routes: plannedRoutes('OrderList', 'OrderDetail', 'PayResult'),
  leave: host.exitTqContainer,
  bridge: { values: 'plain', keepsZero: true },
  cloud: serviceCloudRules.orders,
  texts: { tables: { en: () => [en], zh_CN: () => [zh_CN] }, codeOf: ordersLanguage },
  models: {},
  look: { pressWait: 800, pressedOpacity: 0.8 },
  start: [],
};
