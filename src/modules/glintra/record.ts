import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { host } from '../../core/bridge/operations';
import { whereabouts } from '../../core/cloud/servicePost';
import { serviceLanguageIn } from '../../core/language/serviceLanguages';
import { readApplication, uncover } from '../../core/shell/phoneSteps';
import {
  forget,
  joinLenses,
  readAccount,
  readServiceLaunch,
  restoreCache,
} from '../../core/shell/serviceStart';
import { CameraSnapshots } from '../../features/glintra/camera/CameraSnapshots';
import { glintraPlans } from '../../features/glintra/glintraPlans';
import { Questions } from '../../features/glintra/introduction/Questions';
import { speakNewestTexts } from '../../features/glintra/newerTexts';
import { type GlintraRoutes, planRoutes } from '../../features/glintra/routes';
import { SnapshotSettings } from '../../features/glintra/SnapshotSettings';
import { SnapshotsWeek } from '../../features/glintra/SnapshotsWeek';
import { SnapshotTrial } from '../../features/glintra/SnapshotTrial';
import { payerStore } from '../../features/payment/payer';
import { paymentCloud } from '../../features/payment/paymentCloud';
import { tripleOf } from '../../features/plans/cameras';
import { readKeptPlans } from '../../features/plans/keptPlans';
import { planCache, planStore } from '../../features/plans/planCache';
import { planScreens } from '../../features/plans/planScreens';
import { plansApi } from '../../features/plans/plansApi';
import type { PlansRecord } from '../../features/plans/product';
import { glintraTexts } from '../../texts/glintra/languages';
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
    ...planScreens(planRoutes),
    DeviceIndex: {
      component: CameraSnapshots,
      ahead: (camera: DeviceTriple) => plansApi.getService.ahead(tripleOf(camera)),
    },
    Settings: { component: SnapshotSettings },
    DataDetailChart: { component: SnapshotsWeek },
    FreePayResult: { component: SnapshotTrial },
    FAQ: { component: Questions },
  },
  plans: glintraPlans,
  leave: host.exitTqContainer,
  leaveFailed: host.gotoAppIndex,
  reportsErrorsAs: 'Glintra',
  bridge: { values: 'plain', keepsZero: true, rejectsWithRequest: true },
  cloud: { apiVersion: '838241', tellsModule: true, toastSeconds: 3, whereabouts },
  paymentCloud,
  events: { service: { v_service_type: 'Glintra' } },
  texts: { catalogues: [glintraTexts], codeOf: serviceLanguageIn(glintraTexts), alwaysLeftToRight: true },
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
    () => planStore.dispatch.planCache.load('rights'),
    () => planStore.dispatch.planCache.load('questions'),
    () => planStore.dispatch.planCache.load('cheapest'),
    () => planStore.dispatch.planCache.load('goods'),
    () => payerStore.dispatch.payer.pagesHost(),
    () => payerStore.dispatch.payer.payTypes(),
    forget('GlintraUpgradeStatus', 'GlintraUpgradeOrderNo', 'GlintraFreeStatus'),
  ],
};
