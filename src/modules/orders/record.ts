import { host } from '../../core/bridge/operations';
import { whereabouts } from '../../core/cloud/servicePost';
import { serviceLanguage } from '../../core/language/serviceLanguages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import { serviceConfig } from '../../core/shell/serviceConfig';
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
import { askOrdersAhead } from '../../features/orders/useOrderPages';
import type { PaymentReturn } from '../../features/payment/checkPayment';
import { glintrasToo } from '../../features/payment/orderCalls';
import { orderToPay } from '../../features/payment/orderToPay';
import { payerStore } from '../../features/payment/payer';
import { paymentCloud } from '../../features/payment/paymentCloud';
import { payOrder } from '../../features/payment/payOrder';
import { serviceTexts } from '../../texts/service/languages';
import { look } from './look';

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
    OrderList: { component: OrderList, ahead: askOrdersAhead },
    OrderDetail: { component: OrderDetail },
    PayResult: { component: PayResult },
  },
  orders: {
    routes: { list: 'OrderList', detail: 'OrderDetail' },
    pay: (order, payAppId) => payOrder(orderToPay(order, payAppId)),
    payId: 'Order',
    countsListViews: true,
    // Older apps cannot show what else is sold.
    chargeTypeList: () => (isAtLeast('7.9.9', serviceConfig.clientProtocolVersion) ? glintrasToo : []),
  },
  leave: host.exitTqContainer,
  leaveFailed: host.gotoAppIndex,
  reportsErrorsAs: 'Order',
  bridge: { values: 'plain', keepsZero: true },
  cloud: { apiVersion: '838241', tellsModule: true, toastSeconds: 1.5, whereabouts },
  paymentCloud,
  events: { layout: { v_screen_name_abtest: 'TimeFirst' } },
  texts: { catalogues: [serviceTexts], codeOf: serviceLanguage },
  look,
  start: [openLaunchedRoute, readServiceLaunch, readAccount, readApplication, speakHostLanguage, uncover],
  meanwhile: [() => payerStore.dispatch.payer.payTypes(), () => payerStore.dispatch.payer.pagesHost()],
};
