import { type ServiceCloudRules, whereabouts } from '../../core/cloud/servicePost';
import { serviceConfig } from '../../core/shell/serviceConfig';

/** How payments deal with the cloud in the modules that leave it to them. */
export const paymentCloud: ServiceCloudRules = {
  apiVersion: '3.11.0',
  findsAccount: true,
  canBeMocked: true,
  toastSeconds: 3,
  whereabouts() {
    const { ext, page } = whereabouts();
    return { page, enter_from: serviceConfig.enterFrom, ext };
  },
};
