import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { requireField } from '../../core/cloud/requireField';
import { Post, quietly, type ServicePostOptions } from '../../core/cloud/servicePost';
import { askedAhead } from '../../core/screen/askedAhead';
import { hasSeveralLenses } from '../../core/shell/lenses';
import { amountOf } from '../../service/amounts';
import { deviceFields } from '../payment/makeOrder';
import { keyOf, tripleOf } from './cameras';
import { product } from './product';
import type { Goods, LevelRights, Offer, Plan, PlanCamera, Question, Right } from './records';
import { planIn, serviceOf, type ToldService } from './serviceOf';
import { type TrialReply, trialOf } from './trial/trial';
import type { UpgradeGood } from './upgrade/upgrades';
import { withSpecs } from './withSpecs';

/** The camera that plans or goods are for. The host does not always know whether it has several lenses. */
type AskedFor = DeviceTriple & { isMultiCamera?: 'true' | 'false' };

type PlanKey = Pick<Plan, 'id' | 'operateId'>;

type PlanPage = Pick<Plan, 'id'> & { pageNum: number };

const aboutAccount = { getThird: true, getContact: true };

/** The screen that asked says itself what became of a write, after it has looked. */
const silent = { silent: true };

/** What the cloud is told by each of the two products, where that differs. */
const requests = {
  'vas.protect': {
    /** Whether the cloud leaves out by itself which plans serve a camera already. */
    knowsServed: true,
    /** What stands in the way of buying is asked about with this. */
    obstacle: aboutAccount,
    rights: { cheapType: '1' },
    levels: (camera?: AskedFor) => ({ cheapType: '1', ...kindOf(camera) }),
    goods: (camera?: AskedFor) => ({ goodsType: 'vipStrategy', ...kindOf(camera) }),
    offers: (camera?: AskedFor) => ({ appleFlag: 0, ...kindOf(camera) }),
    plans: { grade: '' },
    stock: (camera?: AskedFor) => ({ grade: '', bindValid: true, ...camera }),
    /** Is told beside the camera when its plans are listed. */
    listing: { chargeType: 'vipStrategy' },
    cameras: ({ id }: PlanPage) => ({ id }),
    link: ({ id }: PlanKey, cameras: PlanCamera[]) => ({
      strategyId: Number(id),
      deviceList: cameras.map((camera) => ({
        ...tripleOf(camera),
        velkaroPaasFlag: camera.velkaroPaasFlag,
      })),
    }),
    /** How the cloud hears of cameras that could not be linked. */
    linking: silent,
    endRenewal: ({ id, operateId }: PlanKey) => ({ operateId, strategyType: 'vipStrategy', strategyId: id }),
    upgrades: {},
    remindLater: {},
    /** The call that knows a camera's free plan. */
    trial: 'strategy.storage.FreeStrategyDetail',
  },
  'vas.glintra': {
    knowsServed: false,
    obstacle: {},
    rights: { goodsType: 'glintraStrategy' },
    levels: () => ({ cheapType: '1', goodsType: 'glintraStrategy' }),
    goods: () => ({ goodsType: 'glintraStrategy', needCountryRights: 'needRights' }),
    offers: () => ({ chargeType: 'glintraStrategy' }),
    plans: {},
    stock: (camera?: AskedFor) => (camera ? tripleOf(camera) : {}),
    listing: {},
    cameras: ({ pageNum }: PlanPage) => ({ pageNum, pageSize: 20 }),
    link: ({ id, operateId }: PlanKey, cameras: PlanCamera[]) => ({
      strategyId: id,
      operateId,
      deviceList: cameras.map(tripleOf),
    }),
    linking: { ...silent, unreported: true },
    endRenewal: ({ id, operateId }: PlanKey) => ({ operateId, strategyId: id }),
    upgrades: { goodsType: 'glintraStrategy' },
    remindLater: { setRemind: 'disabled' },
    trial: 'vas.glintra.FreeStrategyDetail',
  },
};

/** What is for sale depends on this much of a camera. */
const kindOf = ({ productId, isMultiCamera }: Partial<AskedFor> = {}) => ({ productId, isMultiCamera });

const request = () => requests[product().calls];

/** Asks the product's own family of calls. */
const ask = <Data = void>(call: string, params: object = {}, options = {}) =>
  Post<Data>(`${product().calls}.${call}`, params, options);

/** What the cloud is asked about plans. Its answers have one form, whichever product asks. */
export const plansApi = {
  getRights: () => Post<CountryRights>('goods.info.GetCountryRights', request().rights),
  /** What each level gives, and what it costs at least, for a camera or for all. */
  async getLevels(camera?: DeviceTriple) {
    const about = request().levels(await described(camera));
    const answer = await Post<CountryRights>('goods.info.GetCountryRights', about);
    const { rightsList: rights, cheapList: offers = [] } = requireField(answer, 'rightsList');
    return { rights, offers: offers.map(offerOf).filter(isPriced) };
  },
  async getGoods(camera?: DeviceTriple): Promise<Goods> {
    const asked = await described(camera);
    const answer = await Post<Goods>('goods.info.GetConsumerGoods', request().goods(asked));
    const goods = product().specifiesGoods ? specified(answer) : answer;
    // Not every cloud counts lenses: the host knows that there are several.
    return asked?.isMultiCamera === 'true' ? { multiView: 2, ...goods } : goods;
  },
  async getOffers(camera?: Partial<DeviceTriple>) {
    const about = request().offers(await described(camera));
    const { cheapList } = await Post<{ cheapList?: Offer[] }>('goods.info.GetCheapGoods', about);
    return { cheapList: cheapList?.filter(isPriced) };
  },
  getQuestions: () =>
    Post<{ items?: Question[] }>('charge.info.GetVasFAQList', { chargeType: product().goodsType }),
  /** The film that introduces protection. */
  getVideo: () =>
    Post<{ resourceList?: { url: string; icon?: string }[] }>('vas.manage.GetResourceConfigByType', {
      keyList: ['vipIntroduceVideo'],
    }),

  /** What keeps the user from buying, if anything. */
  getObstacle: async (): Promise<Obstacle> =>
    (await ask<Obstacle | undefined>('PurchasePopCheck', request().obstacle)) ?? {},
  /** Whether the user has no camera that a new plan could cover. */
  lacksCamera: async () =>
    (await ask<Obstacle | undefined>('PurchasePopCheck', aboutAccount))?.reason === 'noValidDevice',

  getPlans: askedAhead(async () => {
    const answer = await ask<PlansReply>('UserStrategyList', request().plans);
    const { items, popRemind } = requireField(answer, 'items');
    return { plans: items.map(planIn), remind: Boolean(popRemind) };
  }),
  /** The user's plans that could serve a camera, which takes a seat for each of its lenses; without one, any camera. */
  async getStock(camera?: Partial<DeviceTriple>) {
    const asked = await described(camera);
    const { knowsServed, stock } = request();
    const [answer, service] = await Promise.all([
      ask<PlansReply>('UserStrategyList', stock(asked)),
      asked && !knowsServed ? plansApi.getService(tripleOf(asked)).catch(() => undefined) : undefined,
    ]);
    const { items, deviceInfo } = requireField(answer, 'items');
    const serving = (service?.strategyList ?? []).map(({ id }) => String(id));
    return {
      plans: items.filter(({ id }) => !serving.includes(String(id))).map(planIn),
      // Not every cloud counts them. No camera has more than two.
      lenses: Number(deviceInfo?.multiView) || (asked?.isMultiCamera === 'true' ? 2 : 1),
    };
  },
  remindLater: () => ask('UserRemindSet', request().remindLater),

  /** How a camera is served: its plans, and what they bring it. */
  getService: askedAhead(
    async (camera: DeviceTriple & { enterFrom?: string }, options?: ServicePostOptions) =>
      serviceOf(await ask<ToldService>('DeviceStrategyList', camera, options)),
  ),

  /** The same, for the list of its plans. */
  getListedService: (camera: DeviceTriple) => plansApi.getService({ ...camera, ...request().listing }),

  async getPlan(id: Plan['id'], options?: ServicePostOptions) {
    const answer = await ask<PlanReply>('StrategyDeviceList', { id }, options);
    const { strategyInfo, deviceList: cameras = [], ...told } = answer;
    const plan = planIn(strategyInfo ?? told);
    // One that covers none may come without the list.
    if (plan.bindDeviceNum !== 0) requireField(answer, 'deviceList');
    return { plan, cameras };
  },
  getPlanOfOrder: (orderNo: string, options?: ServicePostOptions) =>
    ask<{ strategyId: Plan['id'] }>('GetStrategyInfo', { operateId: orderNo }, options),
  getPlanRights: async (id: Plan['id']) =>
    requireField(await ask<{ rightsList?: Right[] }>('StrategyRightsList', { id }), 'rightsList').rightsList,
  /** The free plan that a camera can have, if any. */
  getTrial: async (camera: DeviceTriple) =>
    trialOf(await Post<TrialReply | undefined>(request().trial, deviceFields(camera))),
  hasTrial: (camera: DeviceTriple) => ask<{ flag?: boolean }>('FreeStrategyFlag', deviceFields(camera)),
  /** The cloud may answer without data; the free plan has been taken all the same. */
  takeTrial: (camera: DeviceTriple) =>
    ask<{ id?: Plan['id'] } | undefined>('ObtainFreeStrategy', deviceFields(camera), silent),
  /** The plans that could take the place of one, and what the cloud credits for the rest of it. */
  async getUpgrades(plan: { serviceTime: number; level?: string; channelNum: number }) {
    const asked = { ...plan, ...request().upgrades };
    const answer = await Post<{ upgradeGoods?: UpgradeGood[] }>('goods.info.GetUpgradeGoodsNew', asked);
    return requireField(answer, 'upgradeGoods').upgradeGoods;
  },
  /** One of them by itself. */
  getUpgrade: (plan: object) => Post<UpgradeGood>('goods.info.GetUpgradeGoods', plan),
  getCredit: async (id: Plan['id']) => {
    const { discountAmt } = requireField(
      await Post<{ discountAmt?: number | string }>('strategy.order.GetDeductionInfo', {
        strategyType: product().goodsType,
        deductStrategyId: id,
      }),
      'discountAmt',
    );
    if (amountOf(discountAmt) === undefined) throw new Error(`The cloud credits "${discountAmt}"`);
    return discountAmt;
  },
  canUpgrade: (id: Plan['id'], options?: ServicePostOptions) =>
    ask<{ result?: boolean }>('StrategyUpgradeCheck', { id }, options),

  /** All cameras to choose from for a plan. They may come in pages, and the lenses of one camera on two of them. */
  async getCameras(id: Plan['id']) {
    const cameras = new Map<string, PlanCamera>();
    for (let pageNum = 1; ; pageNum++) {
      const page = await ask<CamerasReply>('DeviceList', request().cameras({ id, pageNum }));
      const { deviceList, renewDeviceList = [] } = requireField(page, 'deviceList');
      const renewing = renewDeviceList.map((camera) => ({ ...camera, renewFlag: true }));
      const known = cameras.size;
      for (const camera of [...deviceList, ...renewing]) cameras.set(keyOf(camera), camera);
      // How many more are only lent to the user is told too.
      if (!page.hasNextPage || cameras.size === known)
        return { cameras: [...cameras.values()], borrowed: page.shareDeviceNum ?? 0 };
    }
  },
  /** From now on the plan covers these cameras and no others. */
  linkCameras: (plan: PlanKey, cameras: PlanCamera[]) =>
    ask('StrategyBindDevice', request().link(plan, cameras), request().linking),
  switchDetectionOn: (cameras: PlanCamera[]) =>
    ask('SetDeviceAbilityBatch', { deviceInfoList: cameras.map(tripleOf) }),

  endRenewal: (plan: PlanKey) => Post('strategy.pay.UnSign', request().endRenewal(plan), silent),
  /** "success" once the renewal has ended. */
  getRenewalEnd: ({ operateId }: PlanKey) =>
    Post<{ cancelStatus?: string }>('strategy.pay.GetUnSignStatus', { orderNo: operateId }, quietly),
};

async function described({ deviceId, ...rest }: Partial<DeviceTriple> = {}): Promise<AskedFor | undefined> {
  if (!deviceId) return undefined;
  const camera = { deviceId, ...rest };
  const several = await hasSeveralLenses(camera, product().knowsLensesSince).catch(() => undefined);
  return {
    ...tripleOf(camera),
    ...(several !== undefined && { isMultiCamera: several ? 'true' : 'false' }),
  };
}

interface CountryRights {
  rightsList?: LevelRights[];
  /** The cheapest offers of each level. */
  cheapList?: ToldOffer[];
}

type ToldOffer = Offer & { curSymbol?: string };

const offerOf = (told: ToldOffer): Offer => {
  const { curSymbol, ...offer } = withSpecs(told);
  return { ...offer, symbol: curSymbol ?? offer.symbol };
};

const specified = ({ groupItems, ...goods }: Goods): Goods => ({
  ...goods,
  groupItems: groupItems?.map(({ goodItems }) => ({ goodItems: goodItems?.map(withSpecs) })),
});

const isPriced = ({ salePrice }: Offer) => amountOf(salePrice) !== undefined;

interface Obstacle {
  reason?: string;
  countryIsoCode?: string;
}

interface PlansReply {
  items: Plan[];
  /** The user is to be reminded of plans that wait. */
  popRemind?: boolean;
  /** The camera that was asked for, with the number of its lenses. */
  deviceInfo?: { multiView?: number | string };
}

/** A plan with its cameras, which stands under a name of its own in one of the products. */
type PlanReply = Plan & { strategyInfo?: Plan; deviceList?: PlanCamera[] };

interface CamerasReply {
  deviceList: PlanCamera[];
  /** Those whose own plans renew themselves, where they are told apart. */
  renewDeviceList?: PlanCamera[];
  hasNextPage?: boolean;
  shareDeviceNum?: number;
}
