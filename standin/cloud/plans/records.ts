import { month } from './goods';

export type PlanProduct = 'protect' | 'glintra';

export interface PlanRecord {
  id: number;
  product: PlanProduct;
  /** What it was bought or given by. */
  orderNo: string;
  level: string;
  /** Seconds. */
  serviceTime: number;
  seats: number;
  renews: boolean;
  isFree?: boolean;
  /** It is paid for the first time when the trial before it ends. */
  followsTrial?: boolean;
  /** Its card could not be charged: it ended with what was paid for. */
  isUnpaid?: boolean;
  /** Moments in ms. A plan in stock has not begun; one in line begins when another ends. */
  startAt?: number;
  /** When the cloud will have ended the renewal. */
  endsRenewalAt?: number;
  /** The cameras that it covers, by device and channel. */
  cameras: string[];
}

const day = 86_400_000;
const year = 12 * month;

/** One plan in each state, on cameras that differ. */
export function firstPlans(now: number): PlanRecord[] {
  const from = (days: number) => now + days * day;
  return [
    plan(7001, 'Plus', 3, { serviceTime: year, renews: true, startAt: from(-100), cameras: ['cam-1_0'] }),
    plan(7002, 'Basic', 1, { startAt: from(-26), cameras: ['cam-3_0'] }),
    plan(7003, 'Basic', 1, { startAt: from(5), cameras: ['cam-3_0'] }),
    plan(7004, 'Entry', 1, { startAt: from(-40), cameras: ['cam-4_0'] }),
    plan(7005, 'Plus', 4, { serviceTime: year }),
    plan(7006, 'Basic', 1, { serviceTime: 2 * month }),
    plan(7007, 'Basic', 1, {
      serviceTime: 7 * 86_400,
      isFree: true,
      startAt: from(-1),
      cameras: ['nvr-1_1'],
    }),
    plan(7008, 'Basic', 1, { renews: true, startAt: from(-12), cameras: ['nvr-1_2'] }),
    snapshots(8001, 'Plus', 5, {
      serviceTime: year,
      renews: true,
      startAt: from(-30),
      cameras: ['cam-1_0'],
    }),
    snapshots(8002, 'Basic', 1),
    snapshots(8003, 'Basic', 1, { startAt: from(-26), cameras: ['cam-3_0'] }),
    snapshots(8005, 'Basic', 1, { startAt: from(5), cameras: ['cam-3_0'] }),
    snapshots(8006, 'Basic', 1, { renews: true, startAt: from(-12), cameras: ['nvr-1_2'] }),
    snapshots(8004, 'Plus', 1, { startAt: from(-40), cameras: ['cam-4_0'] }),
  ];
}

function plan(id: number, level: string, seats: number, special: Partial<PlanRecord> = {}): PlanRecord {
  return {
    id,
    product: 'protect',
    orderNo: `order-of-${id}`,
    level,
    serviceTime: month,
    seats,
    renews: false,
    cameras: [],
    ...special,
  };
}

const snapshots = (...[id, level, seats, special]: Parameters<typeof plan>) =>
  plan(id, level, seats, { ...special, product: 'glintra' });
