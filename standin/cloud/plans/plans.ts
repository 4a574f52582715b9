/*
 * Answers the calls about the user's plans: listing them, choosing their cameras and ending their
 * renewal. The same set of answers is built twice, once for each product, and joined with the
 * calls of the neighbouring modules. Plans are read through plansOf, which first turns newly
 * delivered orders into plans and applies renewals that have ended. Changes are made to the
 * records in the shared state, so later calls see them.
 */
import type { CloudCalls, CloudState } from '../family';
import { refused } from '../orders/orders';
import { refuse } from '../refuse';
import { type CameraKey, cameraOf, camerasIn, seatsOf, told } from './cameras';
import { offers } from './offers';
import { isOver, link, makesPlan, planOfOrder, plansOf, plansOfCamera, toldPlan } from './planState';
import { firstPlans, type PlanProduct, type PlanRecord } from './records';
import { rightsOf } from './rights';
import { service } from './service';
import { trials } from './trials';
import { upgrades } from './upgrades';
import { voucherCalls, vouchers } from './vouchers';

/**
 * The clock is read at each call, so every fresh state has its own start. Orders delivered after
 * "since" become plans when plansOf reads them; earlier ones are expected in the records.
 */
export const firstDay = () => ({
  records: firstPlans(Date.now()),
  since: Date.now(),
  vouchers: vouchers(),
  /** "thirdAccount" or "noValidDevice" keeps the user from buying. */
  obstacle: '',
  /** Ms until the cloud has ended a renewal; without a number it never does. */
  renewalTakes: 0 as number | undefined,
  remindsOfStock: true,
  /** A right has joined the user's plans, who has not heard of it. */
  hasNewRight: false,
  /** Cameras whose service page still wants to be explained, and those with a free plan. */
  unguided: ['cam-3'],
  trials: ['cam-2', 'cam-5'],
  /** Of these, the ones that come with a subscription. */
  boundTrials: ['cam-5'],
  /** What the rest of an old plan is worth when a larger one is bought. */
  credit: 1.5 as number | undefined,
  /** In these the AI has been switched on by a plan. */
  detecting: [] as string[],
});

/**
 * Told when the chosen cameras need more seats than the plan has.
 */
const noRoom = 13560;

const plansIn = (product: PlanProduct): CloudCalls => {
  const calls: CloudCalls = {
    UserStrategyList: (
      { deviceId, channelId, bindValid }: Partial<CameraKey> & { bindValid?: true },
      state,
    ) => {
      const camera = deviceId ? cameraOf({ deviceId, channelId }, state) : undefined;
      // Plans that are over are listed only when the question names neither a known camera nor
      // bindValid.
      const valid = plansOf(product, state).filter((plan) => !(bindValid || camera) || !isOver(plan));
      const told = (plans: PlanRecord[]) => ({
        items: plans.map((plan) => toldPlan(plan, state)),
        popRemind: state.plans.remindsOfStock,
      });
      // For snapshots the camera makes no difference.
      if (!camera || product === 'glintra') return told(valid);
      // With a camera named, these are the plans it could still move to, so the ones that already
      // cover it are left out.
      return {
        ...told(valid.filter(({ cameras }) => !cameras.includes(camera.key))),
        deviceInfo: { deviceName: camera.name, multiView: camera.lenses.length || '' },
      };
    },
    GetStrategyInfo: ({ operateId }: { operateId: string }, state) => {
      // This check must come first, because planOfOrder would make a plan even from an order that
      // was not delivered. Asking again gives the same id, since a plan once made is found by its
      // order number.
      if (!makesPlan(operateId, state)) refuse(refused.unknown);
      return { strategyId: planOfOrder(operateId, state).id };
    },
    StrategyDeviceList: ({ id }: PlanId, state) => {
      const plan = planWith(id, state);
      const deviceList = camerasIn(state)
        .filter(({ key }) => plan.cameras.includes(key))
        .flatMap((camera) => told(camera, {}));
      const strategyInfo = toldPlan(plan, state);
      // Protect puts the plan beside its cameras, while glintra mixes its fields into the answer
      // and gives no list at all when it covers no camera.
      if (product === 'protect') return { strategyInfo, deviceList };
      return { ...strategyInfo, deviceList: deviceList.length > 0 ? deviceList : undefined };
    },
    StrategyRightsList({ id }: PlanId, state) {
      const rightsList = rightsOf(planWith(id, state).level, product);
      // Of snapshots, only the shop has more to tell than names.
      return {
        rightsList: product === 'protect' ? rightsList : rightsList.map(({ descr, ...right }) => right),
      };
    },
    StrategyUpgradeCheck: ({ id }: PlanId, state) => ({ result: planWith(id, state).level !== 'Plus' }),
    DeviceList: ({ id, pageNum = 1, pageSize = 1000 }: PlanId & Page, state) => {
      const entries = camerasIn(state).flatMap((camera) => {
        // The plans come sorted by their start, so this is the one in use or, failing that, the
        // next in line.
        const own = plansOfCamera(camera.key, product, state).find((plan) => !isOver(plan));
        // True only if another plan that renews holds the camera. The id may arrive as text, hence
        // the conversion.
        const renewFlag = Boolean(own?.renews && own.id !== Number(id));
        const service = { strategyFlag: Boolean(own), renewFlag };
        // For glintra the undefined fourBall replaces the value that told has set, because the
        // extra fields are spread last.
        return product === 'protect'
          ? told(camera, { ...service, allowDeviceNumber: own?.seats })
          : told(camera, { ...service, hasAbility: !camera.device.foreign, fourBall: undefined });
      });
      if (product === 'protect') {
        // Cameras that others share with the user are only counted, as camerasIn leaves them out
        // of the entries.
        const shareDeviceNum = state.devices.filter(
          ({ owner, catalog }) => owner && catalog === 'IPC',
        ).length;
        return {
          deviceList: entries.filter(({ renewFlag }) => !renewFlag),
          renewDeviceList: entries.filter(({ renewFlag }) => renewFlag),
          shareDeviceNum,
        };
      }
      // Page 2 with a size of 10 ends at 20 and takes the entries 10 to 19; another page follows
      // only if there are more than 20.
      const end = pageNum * pageSize;
      return { deviceList: entries.slice(end - pageSize, end), hasNextPage: end < entries.length };
    },
    StrategyBindDevice: (
      { strategyId, deviceList }: { strategyId: number; deviceList: CameraKey[] },
      state,
    ) => {
      const plan = planWith(strategyId, state);
      const cameras = deviceList.map((camera) => cameraOf(camera, state) ?? refuse(12100));
      const chosen = [...new Set(cameras)];
      // A camera with three lenses needs three seats, so it does not fit a plan for two. The
      // refusal comes before link, which leaves the plan's cameras untouched.
      if (chosen.reduce((sum, camera) => sum + seatsOf(camera), 0) > plan.seats) refuse(noRoom);
      // The list replaces the plan's cameras, so one that is not named loses the plan. A plan that
      // has not begun gets its start here once a camera joins it.
      link(
        plan,
        chosen.map(({ key }) => key),
        state,
      );
    },
    PurchasePopCheck: (_, { plans }, { phone }) => ({
      reason: plans.obstacle,
      countryIsoCode: phone.country,
    }),
    UserRemindSet: (_, { plans }) => {
      plans.remindsOfStock = false;
    },
  };
  // Gives each call its full name, such as "vas.glintra.DeviceList".
  return Object.fromEntries(
    Object.entries(calls).map(([call, answer]) => [`vas.${product}.${call}`, answer]),
  );
};

/**
 * Where two of these sets name the same call, the later one wins.
 */
export const calls: CloudCalls = {
  ...offers,
  ...plansIn('protect'),
  ...plansIn('glintra'),
  ...service,
  ...voucherCalls,
  ...trials,
  ...upgrades,

  'vas.protect.SetDeviceAbilityBatch': ({ deviceInfoList }: { deviceInfoList: CameraKey[] }, { plans }) => {
    plans.detecting.push(...deviceInfoList.map(({ deviceId }) => deviceId));
  },
  'strategy.pay.UnSign': ({ strategyId }: { strategyId: number }, state) => {
    const { renewalTakes } = state.plans;
    // This only sets the moment. The plan stops renewing when it is next read at or after that
    // time, so with 0 the next read ends it, and without a number it goes on renewing.
    planWith(strategyId, state).endsRenewalAt =
      renewalTakes === undefined ? undefined : Date.now() + renewalTakes;
  },
  'strategy.pay.GetUnSignStatus': ({ orderNo }: { orderNo: string }, state) => {
    const plan = [...plansOf('protect', state), ...plansOf('glintra', state)].find(
      (plan) => plan.orderNo === orderNo,
    );
    // "processing" lasts as long as the plan still renews. An order without a plan reads as
    // "success".
    return { cancelStatus: plan?.renews ? 'processing' : 'success' };
  },
};

type PlanId = { id: number | string };
type Page = { pageNum?: number; pageSize?: number };

function planWith(id: number | string, state: CloudState): PlanRecord {
  // Ids are counted across both products, so both are searched. Going through plansOf also lets a
  // plan be found whose order has only just been delivered.
  const all = [...plansOf('protect', state), ...plansOf('glintra', state)];
  return all.find((plan) => plan.id === Number(id)) ?? refuse(refused.unknown);
}
