import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { Post } from '../../core/cloud/servicePost';
import { tripleOf } from './cameras';
import { type PlanProduct, product } from './product';
import type { CameraService, Goods, LevelRights, Offer, Plan, PlanCamera, Question, Right } from './records';

/** The camera that plans or goods are for. The host does not always know whether it has several lenses. */
type ForCamera = Partial<DeviceTriple> & { isMultiCamera?: 'true' | 'false' };

type PlanKey = Pick<Plan, 'id' | 'operateId'>;

/** What the two products say in words of their own. */
interface Requests {
  rights: object;
  goods: (camera?: ForCamera) => object;
  offers: (camera?: ForCamera) => object;
  plans: (camera?: ForCamera) => object;
  cameras: (plan: PlanKey, pageNum: number) => object;
  link: (plan: PlanKey, cameras: PlanCamera[]) => object;
  endRenewal: (plan: PlanKey) => object;
  remindLater: object;
}

const requests: Record<PlanProduct['calls'], Requests> = {
  'vas.protect': {
    rights: { cheapType: '1' },
    goods: (camera) => ({ goodsType: 'vipStrategy', ...camera }),
    offers: (camera) => ({ appleFlag: 0, ...camera }),
    plans: (camera) => ({ grade: '', ...(camera && { bindValid: true, ...camera }) }),
    cameras: ({ id }) => ({ id }),
    link: ({ id }, cameras) => ({
      strategyId: Number(id),
      deviceList: cameras.map((camera) => ({
        ...tripleOf(camera),
        velkaroPaasFlag: camera.velkaroPaasFlag,
      })),
    }),
    endRenewal: ({ id, operateId }) => ({ operateId, strategyType: 'vipStrategy', strategyId: id }),
    remindLater: {},
  },
  'vas.glintra': {
    rights: { goodsType: 'glintraStrategy' },
    goods: () => ({ goodsType: 'glintraStrategy', needCountryRights: 'needRights' }),
    offers: () => ({ chargeType: 'glintraStrategy' }),
    plans: (camera) => ({ ...camera }),
    cameras: (_, pageNum) => ({ pageNum, pageSize: 20 }),
    link: ({ id, operateId }, cameras) => ({
      strategyId: id,
      operateId,
      deviceList: cameras.map(tripleOf),
    }),
    endRenewal: ({ id, operateId }) => ({ operateId, strategyId: id }),
    remindLater: { setRemind: 'disabled' },
  },
};

const say = () => requests[product().calls];

/** Asks the product's own family of calls. */
const ask = <Data = void>(call: string, params: object = {}) =>
  Post<Data>(`${product().calls}.${call}`, params);

/** What the cloud is asked about plans. Its answers have one form, whichever product asks. */
export const plansApi = {
  getRights: () =>
    Post<{ rightsList?: LevelRights[]; cheapList?: Offer[] }>('goods.info.GetCountryRights', say().rights),
  getGoods: (camera?: ForCamera) => Post<Goods>('goods.info.GetConsumerGoods', say().goods(camera)),
  getOffers: (camera?: ForCamera) =>
    Post<{ cheapList?: Offer[] }>('goods.info.GetCheapGoods', say().offers(camera)),
  getQuestions: () =>
    Post<{ items?: Question[] }>('charge.info.GetVasFAQList', { chargeType: product().goodsType }),
  /** The film that introduces protection. */
  getVideo: () =>
    Post<{ resourceList?: { url: string; icon?: string }[] }>('vas.manage.GetResourceConfigByType', {
      keyList: ['vipIntroduceVideo'],
    }),

  /** What keeps the user from buying, if anything. */
  getObstacle: () =>
    ask<{ reason?: string; countryIsoCode?: string }>('PurchasePopCheck', {
      getThird: true,
      getContact: true,
    }),

  /** The user's plans, or those that could serve a camera. */
  getPlans: (camera?: ForCamera) => ask<PlansReply>('UserStrategyList', say().plans(camera)),
  remindLater: () => ask('UserRemindSet', say().remindLater),
  getService: (camera: DeviceTriple & { enterFrom?: string }) =>
    ask<CameraService>('DeviceStrategyList', camera),

  async getPlan(id: Plan['id']) {
    const { strategyInfo, deviceList, ...plan } = await ask<PlanReply>('StrategyDeviceList', { id });
    return { plan: strategyInfo ?? plan, cameras: deviceList };
  },
  getPlanOfOrder: (orderNo: string) =>
    ask<{ strategyId: Plan['id'] }>('GetStrategyInfo', { operateId: orderNo }),
  getPlanRights: (id: Plan['id']) => ask<{ rightsList: Right[] }>('StrategyRightsList', { id }),
  canUpgrade: (id: Plan['id']) => ask<{ result?: boolean }>('StrategyUpgradeCheck', { id }),

  /** The cameras to choose from for a plan, in pages where the cloud has them so. */
  async getCameras(plan: PlanKey, pageNum = 1) {
    const answer = await ask<CamerasReply>('DeviceList', say().cameras(plan, pageNum));
    const { deviceList, renewDeviceList = [], hasNextPage, shareDeviceNum = 0 } = answer;
    const renewing = renewDeviceList.map((camera) => ({ ...camera, renewFlag: true }));
    return {
      rows: [...deviceList, ...renewing],
      next: hasNextPage ? pageNum + 1 : undefined,
      /** How many more are only lent to the user. */
      borrowed: shareDeviceNum,
    };
  },
  /** From now on the plan covers these cameras and no others. */
  linkCameras: (plan: PlanKey, cameras: PlanCamera[]) => ask('StrategyBindDevice', say().link(plan, cameras)),
  switchDetectionOn: (cameras: PlanCamera[]) =>
    ask('SetDeviceAbilityBatch', { deviceInfoList: cameras.map(tripleOf) }),

  endRenewal: (plan: PlanKey) => Post('strategy.pay.UnSign', say().endRenewal(plan)),
  /** "success" once the renewal has ended. */
  getRenewalEnd: ({ operateId }: PlanKey) =>
    Post<{ cancelStatus?: string }>('strategy.pay.GetUnSignStatus', { orderNo: operateId }),
};

interface PlansReply {
  items: Plan[];
  /** The user is to be reminded of plans that wait. */
  popRemind?: boolean;
  /** The camera that was asked for, with the number of its lenses. */
  deviceInfo?: { multiView?: number | string };
}

/** A plan with its cameras, which stands under a name of its own in one of the products. */
type PlanReply = Plan & { strategyInfo?: Plan; deviceList: PlanCamera[] };

interface CamerasReply {
  deviceList: PlanCamera[];
  /** Those whose own plans renew themselves, where they are told apart. */
  renewDeviceList?: PlanCamera[];
  hasNextPage?: boolean;
  shareDeviceNum?: number;
}
