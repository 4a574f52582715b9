import type { PlanCamera } from '../records';
import type { ForCamera } from '../routes';
import type { Trial } from '../trial/trial';
import type { ForSale } from './forSale';

/** What is sold, and for whom. */
export interface Sale {
  offer: ForSale;
  camera: ForCamera;
  /** Comes free before the plan is paid for. */
  trial?: Trial & {
    /** It brings AI detection, or what follows it does. */
    detects: boolean;
    /** The camera is the maker's own. */
    isOwn?: boolean;
  };
  /** The plan that it replaces, with the cameras that move on with it. */
  upgradeOf?: { strategyId: string; cameras: PlanCamera[] };
  /** The screen that sells, as the host's analytics call it. */
  screenName: string;
}

/** The same once it is ordered. */
export interface SoldPlan extends Sale {
  orderNo: string;
  payAppId: string;
}
