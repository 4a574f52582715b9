import type { CloudState } from '../family';
import { goods, kinds } from '../orders/goods';
import { orderOf } from '../orders/orders';
import { cameraOf, camerasIn, seatsOf } from './cameras';
import type { PlanProduct, PlanRecord } from './records';

const day = 86_400_000;

export const dateText = (moment: number) => new Date(moment).toISOString().slice(0, 10);

/** What time alone has done to a plan. */
export function upToDate(plan: PlanRecord) {
  if (plan.endsRenewalAt !== undefined && Date.now() >= plan.endsRenewalAt) {
    plan.renews = false;
    plan.endsRenewalAt = undefined;
  }
  return plan;
}

export function periodOf({ startAt, serviceTime, renews, isUnpaid = false }: PlanRecord) {
  if (startAt === undefined) return undefined;
  const length = serviceTime * 1000;
  const gone = renews && !isUnpaid ? Math.max(Math.floor((Date.now() - startAt) / length), 0) : 0;
  const start = startAt + gone * length;
  return { start, end: start + length };
}

export function statusOf(plan: PlanRecord) {
  const period = periodOf(plan);
  if (!period || period.start > Date.now()) return 'waiting';
  if (period.end <= Date.now()) return 'expired';
  return !plan.renews && period.end - Date.now() < 7 * day ? 'soonExpired' : 'using';
}

export const isOver = (plan: PlanRecord) => statusOf(plan) === 'expired';

export function plansOf(product: PlanProduct, state: CloudState) {
  for (const orderNo of Object.keys(state.orders)) {
    // What was delivered earlier is in the records, or over.
    if (makesPlan(orderNo, state) && (orderOf(orderNo, state).deliverAt ?? 0) > state.plans.since) {
      planOfOrder(orderNo, state);
    }
  }
  return state.plans.records.filter((plan) => plan.product === product).map(upToDate);
}

/** Cloud storage and vouchers are sold too. */
export function makesPlan(orderNo: string, state: CloudState) {
  const { status, goodsId } = orderOf(orderNo, state);
  return status === 'delivered' && [kinds.protection, kinds.glintra].includes(goods[goodsId].goodTypeId);
}

/** The plan that a delivered order has made. It begins at once if it was bought for a camera. */
export function planOfOrder(orderNo: string, state: CloudState): PlanRecord {
  const made = state.plans.records.find((plan) => plan.orderNo === orderNo);
  if (made) return made;
  const { goodsId, device, trial, upgrades } = orderOf(orderNo, state);
  const { goodTypeId, spec, serviceTime, renews } = goods[goodsId];
  const { level = 'Basic', channelNum = 1 } = JSON.parse(spec ?? '{}');
  const product = goodTypeId === kinds.glintra ? 'glintra' : 'protect';
  const camera = device?.deviceId && cameraOf({ ...device, deviceId: device.deviceId }, state);
  const old = upgrades && state.plans.records.find(({ id }) => id === Number(upgrades.strategyId));
  const keys = old ? old.cameras : camera ? [camera.key] : [];
  // A larger plan takes the place of the old one at once.
  if (old) Object.assign(old, { renews: false, serviceTime: 0, cameras: [] });
  const free =
    trial &&
    addPlan(
      {
        ...{ product, orderNo, level: trial.level, serviceTime: trial.serviceTime },
        ...{ seats: trial.channelNum, renews: false, isFree: true },
      },
      state,
    );
  if (free) {
    link(free, keys, state);
    endTrialOffer(product, device?.deviceId ?? '', state);
  }
  const plan = addPlan(
    { product, orderNo, level, serviceTime, seats: channelNum, renews, followsTrial: Boolean(free) },
    state,
  );
  link(plan, keys, state);
  return free ?? plan;
}

/** A camera has one free plan of each product, once. */
export function endTrialOffer(product: PlanProduct, deviceId: string, { plans, snapshots }: CloudState) {
  if (product === 'glintra') delete snapshots.trials[deviceId];
  else plans.trials = plans.trials.filter((each) => each !== deviceId);
}

export function addPlan(news: Omit<PlanRecord, 'id' | 'cameras'>, { plans }: CloudState) {
  const id = Math.max(...plans.records.map((plan) => plan.id)) + 1;
  const plan: PlanRecord = { id, cameras: [], ...news };
  plans.records.push(plan);
  return plan;
}

/** The plan in use first, then those in line. */
export const plansOfCamera = (key: string, product: PlanProduct, state: CloudState) =>
  plansOf(product, state)
    .filter(({ cameras }) => cameras.includes(key))
    .sort((one, other) => (one.startAt ?? 0) - (other.startAt ?? 0));

/**
 * From now on the plan covers these cameras and no others. A camera leaves the shared plan that it was in, and waits for
 * the end of one that is its own.
 */
export function link(plan: PlanRecord, keys: string[], state: CloudState) {
  const news = keys.filter((key) => !plan.cameras.includes(key));
  plan.cameras = keys;
  if (news.length === 0) return;
  const others = state.plans.records.filter(
    (other) => other !== plan && other.product === plan.product && !isOver(other),
  );
  for (const other of others) {
    if (other.seats > 1 && !other.renews) other.cameras = other.cameras.filter((key) => !news.includes(key));
  }
  if (plan.startAt !== undefined) return;
  const free = news.map((key) =>
    Math.max(
      Date.now(),
      ...others.filter(({ cameras }) => cameras.includes(key)).map((other) => periodOf(other)?.end ?? 0),
    ),
  );
  plan.startAt = Math.min(...free);
}

function takenSeats({ cameras }: PlanRecord, state: CloudState) {
  return camerasIn(state)
    .filter(({ key }) => cameras.includes(key))
    .reduce((sum, camera) => sum + seatsOf(camera), 0);
}

/** A plan as the cloud tells it, with some of its numbers as texts. */
export function toldPlan(plan: PlanRecord, state: CloudState) {
  const { id, orderNo, level, serviceTime, seats, renews, isFree = false, cameras } = plan;
  const period = periodOf(plan);
  const isPaid = !plan.followsTrial || (period !== undefined && period.start <= Date.now());
  const end = period ? dateText(isPaid ? period.end : period.start) : '';
  const common = {
    id,
    operateId: orderNo,
    strategyName: `${plan.product === 'glintra' ? 'Glintra' : 'Quvo Protect'} ${level}`,
    grade: level,
    strategyStatus: statusOf(plan),
    renewFlag: renews,
    freeFlag: isFree,
    serviceTime,
    remaindDays: period
      ? Math.max(Math.ceil((period.end - Math.max(Date.now(), period.start)) / day), 0)
      : serviceTime / 86_400,
    startTime: period ? dateText(period.start) : '',
    endTime: end,
    allowDeviceNum: String(seats),
  };
  const taken = takenSeats(plan, state);
  if (plan.product === 'glintra') {
    const rightList = level === 'Plus' ? ['glintraCloudImg', 'recognizeImg'] : ['glintraCloudImg'];
    // Only of a camera is it told that its plan ends soon.
    const strategyStatus = statusOf(plan) === 'soonExpired' ? 'using' : statusOf(plan);
    return { ...common, strategyStatus, bindDeviceNum: taken, rightList };
  }
  return {
    ...common,
    bindDeviceNum: String(cameras.length),
    nextDeductTime: renews ? end : '',
    virtualCamera: String(taken > cameras.length ? taken : 0),
    rightList:
      level === 'Entry' ? ['storageStrategy'] : ['storageStrategy', 'humanAlarmStrategy', 'inspection'],
  };
}
