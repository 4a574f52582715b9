import { type ServiceCloudRules, whereabouts } from '../core/cloud/servicePost';
import { serviceConfig } from '../core/shell/serviceConfig';

const glintraCloud: ServiceCloudRules = {
  apiVersion: '838241',
  tellsModule: true,
  toastSeconds: 3,
  whereabouts,
};

const protectCloud: ServiceCloudRules = {
  ...glintraCloud,
  whereabouts() {
    const { ext, page } = whereabouts();
    return { ext: JSON.stringify(ext), page };
  },
};

const ordersCloud: ServiceCloudRules = { ...glintraCloud, toastSeconds: 1.5 };

const paymentCloud: ServiceCloudRules = {
  apiVersion: '3.11.0',
  findsAccount: true,
  canBeMocked: true,
  toastSeconds: 3,
  whereabouts() {
    const { ext, page } = whereabouts();
    return { page, enter_from: serviceConfig.enterFrom, ext };
  },
};

/** How the service-side modules deal with the cloud, by the name of their folder, and the payments of some of them. */
export const serviceCloudRules = {
  glintra: glintraCloud,
  protect: protectCloud,
  orders: ordersCloud,
  payment: paymentCloud,
};
