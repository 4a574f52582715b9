import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { host } from '../../core/bridge/operations';
import { whereabouts } from '../../core/cloud/servicePost';
import { glintraLanguage } from '../../core/language/serviceLanguages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import {
  forget,
  joinLenses,
  readAccount,
  readServiceLaunch,
  restoreCache,
} from '../../core/shell/serviceStart';
import { AiRecognition } from '../../features/glintra/AiRecognition';
import { CameraSnapshots } from '../../features/glintra/camera/CameraSnapshots';
import { glintraPlans } from '../../features/glintra/glintraPlans';
import { Questions } from '../../features/glintra/introduction/Questions';
import { speakNewestTexts } from '../../features/glintra/newerTexts';
import type { GlintraRoutes } from '../../features/glintra/routes';
import { SnapshotSettings } from '../../features/glintra/SnapshotSettings';
import { SnapshotsWeek } from '../../features/glintra/SnapshotsWeek';
import { SnapshotTrial } from '../../features/glintra/SnapshotTrial';
import { payerStore } from '../../features/payment/payer';
import { paymentCloud } from '../../features/payment/paymentCloud';
import { CameraPlans } from '../../features/plans/camera/CameraPlans';
import { tripleOf } from '../../features/plans/cameras';
import { ChooseCameras } from '../../features/plans/chooser/ChooseCameras';
import { IntroductionPage } from '../../features/plans/introduction/IntroductionPage';
import { readKeptPlans } from '../../features/plans/keptPlans';
import { PlanLevels } from '../../features/plans/levels/PlanLevels';
import { MyPlans } from '../../features/plans/own/MyPlans';
import { PlanDetail } from '../../features/plans/own/PlanDetail';
import { PlansInStock } from '../../features/plans/own/PlansInStock';
import { RenewalPayment } from '../../features/plans/own/RenewalPayment';
import { planCache, planStore } from '../../features/plans/planCache';
import { plansApi } from '../../features/plans/plansApi';
import type { PlansRecord } from '../../features/plans/product';
import { PlanPayResult } from '../../features/plans/result/PlanPayResult';
import { PlanResult } from '../../features/plans/result/PlanResult';
import { Shop } from '../../features/plans/shop/Shop';
import { FreeTrial } from '../../features/plans/trial/FreeTrial';
import { Upgrade } from '../../features/plans/upgrade/Upgrade';
import { glintraTexts } from '../../texts/glintra/languages';
import { serviceTexts } from '../../texts/service/languages';
import { look } from './look';

export const glintra: PlansRecord<GlintraRoutes> = {
  key: 'glintra-oversea-tq',
  reportsAs: { name: 'glintra-oversea', version: '5.5.0.112811' },
  timesFirstScreenAs: 'Glintra',
  entries: {
    GlintraAccountIndex: 'AccountIndex',
    GlintraDeviceIndex: 'DeviceIndex',
    GlintraIntroduction: 'Introduction',
    GlintraPayCheckResult: 'PayCheckResult',
    GlintraFreeStrategy: 'FreeStrategy',
    GlintraSettings: 'Settings',
  },
  routes: {
    AccountIndex: { component: MyPlans, ahead: () => plansApi.getPlans.ahead() },
    DeviceIndex: {
      component: CameraSnapshots,
      ahead: (camera: DeviceTriple) => plansApi.getService.ahead(tripleOf(camera)),
    },
    Settings: { component: SnapshotSettings },
    DeviceStrategyList: { component: CameraPlans },
    DataDetailChart: { component: SnapshotsWeek },
    AIImageRecognition: { component: AiRecognition },
    SelectStrategy: { component: PlansInStock },
    StrategyDetail: { component: PlanDetail },
    Introduction: { component: IntroductionPage },
    FreePayResult: { component: SnapshotTrial },
    UpGradeResult: { component: PlanResult },
    PayResult: { component: PlanResult },
    Goods: { component: Shop },
    EquityCompare: { component: PlanLevels },
    FreeStrategy: { component: FreeTrial },
    FAQ: { component: Questions },
    Upgrade: { component: Upgrade },
    RenewInfo: { component: RenewalPayment },
    PayCheckResult: { component: PlanPayResult },
    SelectDevice: { component: ChooseCameras },
  },
  plans: glintraPlans,
  leave: host.exitTqContainer,
  leaveFailed: host.gotoAppIndex,
  reportsErrorsAs: 'Glintra',
  bridge: { values: 'plain', keepsZero: true, rejectsWithRequest: true },
  cloud: { apiVersion: '838241', tellsModule: true, toastSeconds: 3, whereabouts },
  paymentCloud,
  events: { service: { v_service_type: 'Glintra' } },
  texts: {
    catalogues: [serviceTexts, glintraTexts],
    codeOf: glintraLanguage,
    alwaysLeftToRight: true,
  },
  keeps: { model: planCache, restore: readKeptPlans, savedAs: 'Glintra' },
  routeModule: 'Glintra',
  look,
  start: [
    restoreCache,
    readServiceLaunch,
    readAccount,
    joinLenses({ sinceHost: glintraPlans.knowsLensesSince }),
    readApplication,
    speakNewestTexts({ downloads: false }),
    readApplication,
    uncover,
  ],
  meanwhile: [
    () => planStore.dispatch.planCache.loadRights(),
    () => planStore.dispatch.planCache.loadQuestions(),
    () => planStore.dispatch.planCache.loadCheapest(),
    () => planStore.dispatch.planCache.loadGoods(),
    () => payerStore.dispatch.payer.pagesHost(),
    () => payerStore.dispatch.payer.payTypes(),
    forget('GlintraUpgradeStatus', 'GlintraUpgradeOrderNo', 'GlintraFreeStatus'),
  ],
};
