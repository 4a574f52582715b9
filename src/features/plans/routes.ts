import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';
import type { PaymentReturn } from '../payment/checkPayment';
import { product } from './product';
import type { Plan } from './records';

/**
 * The camera that a screen is opened for, if any. That there is none is said too: otherwise the route takes the one that
 * the module was launched with.
 */
export type ForCamera = Omit<DeviceTriple, 'deviceId'> & { deviceId: string | undefined };

/** The same where something is sold or activated: some of it works on the maker's own cameras alone. */
export type ForOwnCamera = ForCamera & { velkaroPaasFlag: boolean | undefined };

export const noCamera: ForOwnCamera = { deviceId: undefined, velkaroPaasFlag: undefined };

/** The screens of plans, with what each is told when it opens. What they are called is up to each module. */
export type PlanRoutes = {
  /** A camera's own page, what can be set there, and what the service is. */
  service: ForCamera & { enter_from?: string };
  settings: ForCamera;
  introduction: ForOwnCamera;
  /** What the AI looks for, and has found today. */
  detection: ForCamera & { velkaroPaasFlag?: unknown };
  /** All plans of the account, and one of them. Without a plan that is the first one of the camera. */
  plans: { tablabelIndex: PlansTab };
  plan: ForCamera & { strategyId: Plan['id'] | undefined };
  renewal: ForCamera & { strategyId: Plan['id'] | undefined; chargeType?: string };
  /** The plans that protect a camera now and next, and those that could. */
  cameraPlans: ForCamera;
  stock: ForOwnCamera;
  /** Which cameras a plan covers. */
  chooser: ForCamera & {
    strategyId: Plan['id'];
    /** The user has just acquired it. */
    fromBuy?: boolean;
    /** It serves the maker's own cameras alone. */
    isQuvoCard?: boolean;
  };
  /** Buying a plan, a larger one or a free one, and what the user then has. */
  shop: ForOwnCamera & {
    /** The one to begin with, in any case. */
    initLevel?: string;
  };
  /** What each level gives, and all of them beside each other. */
  rights: ForOwnCamera & { initLevel?: string };
  comparison: ForOwnCamera;
  upgrade: ForOwnCamera & {
    strategyId: Plan['id'];
    serviceTime: number;
    channelNum: number;
    level: string | undefined;
  };
  trial: ForOwnCamera;
  /** What a trial has brought: one taken alone, or ordered with the subscription that follows it. */
  trialResult: ForCamera & { strategyId?: Plan['id']; orderNo?: string };
  result: ForCamera & {
    type: 'pay' | 'card' | 'upgrade';
    strategyId: Plan['id'];
    cardType?: string;
  };
  upgraded: PlanRoutes['result'];
  voucher: ForOwnCamera;
  /** All orders of the account, and one of them. */
  orders: { type?: 'unpaid' | 'all' };
  order: { orderNo: string; openPay: '' | '1' };
  /** Where a payer comes back to. */
  payResult: PaymentReturn;
};

/** The same under the names that a module has for them. */
export type NamedRoutes<Names extends Partial<Record<keyof PlanRoutes, string>>> = {
  [Screen in keyof Names & keyof PlanRoutes as Names[Screen] & string]: PlanRoutes[Screen];
};

export type PlansTab = 'using' | 'waiting';

export const { useNavigation, useParams } = routesOf<PlanRoutes>(() => product().routes);
