import { host } from '../../core/bridge/operations';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { ordersLanguage } from '../../core/shell/serviceLanguages';
import {
  openLaunchedRoute,
  readAccount,
  readServiceLaunch,
  speakHostLanguage,
} from '../../core/shell/serviceStart';
import { isAtLeast } from '../../core/shell/versions';
import { OrderDetail } from '../../features/orders/OrderDetail';
import { OrderList } from '../../features/orders/OrderList';
import type { SellingRecord } from '../../features/orders/orderScreens';
import { PayResult } from '../../features/orders/PayResult';
import type { OrderRoutes } from '../../features/orders/routes';
import type { PaymentReturn } from '../../features/payment/checkPayment';
import { payer, payerStore } from '../../features/payment/payer';
import { serviceCloudRules } from '../../service/cloudRules';
import { serviceLooks } from '../../service/looks';
import { en } from '../../texts/service/en';
import { zh_CN } from '../../texts/service/zh_CN';

type Routes = {
  OrderList: OrderRoutes['list'];
  OrderDetail: OrderRoutes['detail'];
  PayResult: PaymentReturn;
};

export const orders: SellingRecord<Routes> = {
  key: 'vas-order-oversea',
  reportsAs: { name: 'vas-order-oversea', version: '5.5.0.103003' },
  timesFirstScreenAs: 'Order',
  entries: { VasOrderDetail: 'OrderDetail', VasOrderList: 'OrderList', VasOrderPayResult: 'PayResult' },
  routes: {
    OrderList: { component: OrderList },
    OrderDetail: { component: OrderDetail },
    PayResult: { component: PayResult },
  },
  orders: {
    routes: { list: 'OrderList', detail: 'OrderDetail' },
    // Older apps cannot show what else is sold.
    chargeTypeList: () =>
      isAtLeast('7.9.9', serviceConfig.clientProtocolVersion) ? ['glintraStrategy'] : [],
  },
  leave: host.exitTqContainer,
  leaveFailed: host.gotoAppIndex,
  reportsErrorsAs: 'Order',
  bridge: { values: 'plain', keepsZero: true },
  cloud: serviceCloudRules.orders,
  paymentCloud: serviceCloudRules.payment,
  events: { goodsLayout: 'TimeFirst' },
  texts: { tables: { en: () => [en], zh_CN: () => [zh_CN] }, codeOf: ordersLanguage },
  models: { payer },
  look: serviceLooks.orders,
  start: [openLaunchedRoute, readServiceLaunch, readAccount, readApplication, speakHostLanguage, uncover],
  meanwhile: [() => payerStore.dispatch.payer.payTypes(), () => payerStore.dispatch.payer.pagesHost()],
};
