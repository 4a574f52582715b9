import { daysText } from '../../service/planLengths';
import { planLevelOf } from '../../service/planLevels';
import { planLooks } from '../../service/planLooks';
import { payCentres } from '../payment/payCentre';
import { paymentOf } from '../payment/payOrder';
import { resultParams } from '../payment/sendPayer';
import type { PlanProduct } from '../plans/product';
import { daysKept } from './daysKept';
import { AboutSnapshots } from './introduction/AboutSnapshots';
import { paySnapshots, snapshotOrder } from './paySnapshots';
import type { GlintraRoutes } from './routes';
import { t } from './texts';

/** Plans for snapshots. */
export const glintraPlans: PlanProduct<keyof GlintraRoutes> = {
  calls: 'vas.glintra',
  goodsType: 'glintraStrategy',
  routes: {
    service: 'DeviceIndex',
    settings: 'Settings',
    introduction: 'Introduction',
    plans: 'AccountIndex',
    plan: 'StrategyDetail',
    renewal: 'RenewInfo',
    cameraPlans: 'DeviceStrategyList',
    stock: 'SelectStrategy',
    chooser: 'SelectDevice',
    shop: 'Goods',
    rights: 'EquityCompare',
    upgrade: 'Upgrade',
    trial: 'FreeStrategy',
    trialResult: 'FreePayResult',
    payResult: 'PayCheckResult',
    result: 'PayResult',
  },
  knowsLensesSince: '6.8.6',
  payCentre: payCentres.orders,
  pay: paySnapshots,
  backFrom: (plan) => resultParams(paymentOf(snapshotOrder(plan))),
  payId: 'glintraStrategy',
  trackedAs: 'Glintra',
  levelChoice: {
    title: () => t('glintra_subscribe_cloud_image_storage_duration'),
    says: (level, goods) => t('time.days', { remain: daysKept(level, goods) }),
  },
  lookOf: () => planLooks.glintra,
  nameOf: (level) => planLevelOf(level).glintra,
  comparison: {
    amounts: { glintraCloudImg: ({ imgSaveDays: days }) => (days ? daysText(days) : undefined) },
    names: { glintraCloudImg: () => t('glintra_introduction_compare_benefits_cloud_picture') },
    withoutPlan: () => [],
  },
  About: AboutSnapshots,
  words: {
    name: 'Glintra',
    noPlans: 'glintra_account_management_no_plan',
    withoutPlan: 'equityCompare.title.normal',
    useStock: 'glintra_introduction_subscrib_available_plan_popup',
  },
  ids: {
    'trial.later': 'GlintraFreeStrategy_later_8f400a',
    'trial.activate': 'GlintraFreeStrategy_activate_8f388a',
    'trial.terms': 'GlintraFreeStrategy_service_6cbf5b',
    'trial.close': 'GlintraFreeStrategy_close_1bc37f',
    'trial.bound': 'GlintraFreeStrategy_renew_24ef6c',
    'trial.alone': 'GlintraFreeStrategy_free_e92d75',
    'trial.take': 'GlintraFreeStrategy_modalActivate_46702c',
    'trial.closePayment': 'GlintraFreeStrategy_closeModal_9ddace',
    'shop.rights': 'GlintraGoods_equityCompare_467781',
    'shop.length': 'GlintraGoods_serviceTime_4skb81',
    'shop.renewal': 'GlintraGoods_renewSwitch_c3f53f',
    'shop.level': 'GlintraGoods_recordTime_4skb3a',
    'shop.cameras': 'GlintraGoods_channelNum_189b3a',
    'service.introduction': 'Glintra_DeviceIndex_introduction_e94d71',
    'service.settings': 'Glintra_DeviceIndex_setting_836c08',
    'service.cameraPlans': 'Glintra_DeviceIndex_toDeviceStrategyList_6e1dbe',
    'service.plan': 'Glintra_DeviceIndex_toStrategyDetail_404e6b',
    'service.trial': 'Glintra_Introduction_freeActivate_e63140',
    'service.detection.cancel': 'Glintra_DeviceIndex_aiRecgCancel_3c6e3d',
    'service.detection.settings': 'Glintra_DeviceIndex_aiRecgToSetting_ea35ff',
    'service.subscribe': 'Glintra_DeviceIndex_toBuy_7c41df',
  },
};
