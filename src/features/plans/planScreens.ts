import type { Route } from '../../core/shell/record';
import { CameraPlans } from './camera/CameraPlans';
import { ChooseCameras } from './chooser/ChooseCameras';
import { DetectionPage } from './detection/DetectionPage';
import { IntroductionPage } from './introduction/IntroductionPage';
import { PlanLevels } from './levels/PlanLevels';
import { MyPlans } from './own/MyPlans';
import { PlanDetail } from './own/PlanDetail';
import { PlansInStock } from './own/PlansInStock';
import { RenewalPayment } from './own/RenewalPayment';
import { plansApi } from './plansApi';
import { PlanPayResult } from './result/PlanPayResult';
import { PlanResult } from './result/PlanResult';
import { Shop } from './shop/Shop';
import { FreeTrial } from './trial/FreeTrial';
import { Upgrade } from './upgrade/Upgrade';

/** The screens of plans that are the same for every product. */
const screens = {
  introduction: { component: IntroductionPage },
  detection: { component: DetectionPage },
  plans: { component: MyPlans, ahead: () => plansApi.getPlans.ahead() },
  plan: { component: PlanDetail },
  renewal: { component: RenewalPayment },
  cameraPlans: { component: CameraPlans },
  stock: { component: PlansInStock },
  chooser: { component: ChooseCameras },
  shop: { component: Shop },
  rights: { component: PlanLevels },
  upgrade: { component: Upgrade },
  trial: { component: FreeTrial },
  result: { component: PlanResult },
  upgraded: { component: PlanResult },
  payResult: { component: PlanPayResult },
};

type Screens = keyof typeof screens;

/** Those screens under the names that a module has for them. */
export const planScreens = <Names extends Record<Screens, string>>(names: Names) =>
  Object.fromEntries<Route>(
    Object.entries(screens).map(([screen, route]) => [names[screen as Screens], route]),
  ) as Record<Names[Screens], Route>;
