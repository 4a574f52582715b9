import { host } from '../../core/bridge/operations';
import { dayOf } from '../../core/language/dates';
import { capitalize } from '../../core/language/names';
import { levelPaints } from '../../service/levelPaints';
import { daysText } from '../../service/planLengths';
import { payCentres } from '../payment/payCentre';
import { paymentOf } from '../payment/payOrder';
import { resultParams } from '../payment/sendPayer';
import { isSameLevel } from '../plans/levels/levelsOnSale';
import { renewingFirst } from '../plans/own/sorts';
import type { PlanProduct } from '../plans/product';
import type { Goods } from '../plans/records';
import { elementIds } from './elementIds';
import { AboutSnapshots } from './introduction/AboutSnapshots';
import { paySnapshots, planName, snapshotOrder } from './paySnapshots';
import { type GlintraRoutes, planRoutes } from './routes';
import { snapshotsApi } from './snapshotsApi';
import { t } from './texts';

/** Plans for snapshots. */
export const glintraPlans: PlanProduct<keyof GlintraRoutes> = {
  calls: 'vas.glintra',
  goodsType: 'glintraStrategy',
  routes: planRoutes,
  knowsLensesSince: '6.8.6',
  detectionRight: 'recognizeImg',
  switches: snapshotsApi,
  showFinds: (event, camera) =>
    host.openAIbum({ ...camera, queryDate: dayOf(new Date()), querySubType: [event] }),
  tellsAbility: true,
  specifiesGoods: true,
  returnsToCamera: true,
  savesOnlyChanges: true,
  sorts: { plans: renewingFirst, stock: renewingFirst },
  saysSaved: () => t('common_saved'),
  payCentre: payCentres.orders,
  pay: paySnapshots,
  backFrom: (plan) => resultParams(paymentOf(snapshotOrder(plan))),
  screens: {
    result: 'vPayResult',
    upgraded: 'vUpGradeResult',
    chooser: 'vSelectDevice',
    stock: 'vInventory',
    'plans.subscribe': 'vInservice',
  },
  followsGoods: true,
  describesPlans: true,
  payId: 'glintraStrategy',
  trackedAs: 'Glintra',
  levelChoice: {
    title: () => t('glintra_subscribe_cloud_image_storage_duration'),
    says: (level, goods) => t('time.days', { remain: daysKept(level, goods) }),
  },
  isSoldFor: async (camera) => (await snapshotsApi.getOffer(camera)).canBuy,
  offersTrialAfter: 'user_add_device',
  askForAddress: (country = '') =>
    t(
      withPhoneNumbers.includes(country.toUpperCase())
        ? 'common_third_party_login_bind_email_phone_popup'
        : 'common_third_party_login_bind_email_popup',
    ),
  remindsAtOnce: {
    ofSubscription: () => t('glintra_account_management_auto_renew_plan_popup'),
    show: () => t('glintra_account_management_subscribe_popup_view_button'),
  },
  sellsBeside: ({ freeFlag, renewFlag }) => freeFlag && !renewFlag,
  trialCanWait: true,
  rightsBehind: 'header',
  paintOf: () => levelPaints.glintra,
  levelName: capitalize,
  nameOf: planName,
  comparison: {
    amounts: { glintraCloudImg: ({ imgSaveDays: days }) => (days ? daysText(days) : undefined) },
    names: { glintraCloudImg: () => t('glintra_introduction_compare_benefits_cloud_picture') },
    withoutPlan: () => [],
  },
  About: AboutSnapshots,
  words: {
    name: 'Glintra',
    notice: 'common_notice',
    trial: 'Glintra',
    detection: 'glintra_benefits_ai_image_recognition',
    detects: 'glintra_settings_ai_image_recognition_explain',
    endOfGuide: 'common_next',
    noPlans: 'glintra_account_management_no_plan',
    withoutPlan: 'equityCompare.title.normal',
    useStock: 'glintra_introduction_subscrib_available_plan_popup',
    stockWaits: 'glintra_account_management_available_plan_popup',
    activate: 'button.enablePlan',
    activated: 'glintra_available_plan_activate_suc_toast',
    unused: 'glintra_select_camera_back_confirm_popup',
    canWait: 'glintra_select_camera_back_confirm_popup',
    complete: 'common_complete',
    manage: 'common_complete',
    endsRenewal: 'glintra_plan_details_cancel_auto_renew_popup',
    endOfRenewal: 'common_notice',
    coversNothing: 'service.none.device',
    notSaved: 'device_manager_save_failed',
    leave: 'device_manager_exit',
    hasPlan: 'glintra_select_camera_in_service',
    hasRenewal: 'glintra_select_camera_auto_renew_in_service',
    unfit: 'glintra_select_camera_device_not_support',
    noCameras: 'service.none.device',
  },
  ids: elementIds,
};

/** There, accounts can also be bound to a phone number. */
const withPhoneNumbers = ['VN', 'TH', 'SA', 'KH'];

/** How long the cloud keeps the snapshots of a level. */
function daysKept(level: string, { countryLevelRights = {} }: Goods) {
  const [, rights] = Object.entries(countryLevelRights).find(([name]) => isSameLevel(name, level)) ?? [];
  return Number(rights?.find(({ rightsType }) => rightsType === 'glintraCloudImg')?.imgSaveDays ?? 0);
}
