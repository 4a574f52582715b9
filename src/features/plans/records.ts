import type { DeviceTriple } from '../../core/bridge/hostRecords';

export interface Plan {
  id: number | string;
  /** The order that made it, by which its renewal is ended. */
  operateId?: string;
  /** Its level. */
  grade?: string;
  /** "waiting" until it is put to use. */
  strategyStatus: 'waiting' | 'using' | 'soonExpired' | 'expired';
  renewFlag: boolean;
  freeFlag: boolean;
  /** Seconds. */
  serviceTime: number;
  remaindDays?: number;
  /** Moments, as they are shown. */
  startTime: string;
  endTime: string;
  nextDeductTime?: string;
  /** How many cameras it covers now, and at most. */
  bindDeviceNum: number;
  allowDeviceNum: number;
  /** Counts each lens, and then stands in place of `bindDeviceNum`. */
  virtualCamera?: number;
  /** The types of its rights. */
  rightList?: string[];
}

/** A camera that a plan covers, or could. Each lens of a camera with several comes as one of its own. */
export interface PlanCamera extends DeviceTriple {
  deviceName?: string;
  deviceModelPic?: string;
  channelName?: string;
  isMultiCamera?: unknown;
  /** Some plan covers it. */
  strategyFlag?: boolean;
  /** How many cameras that plan covers at most. */
  allowDeviceNumber?: number;
  /** Its own plan renews itself. */
  renewFlag?: boolean;
  /** It belongs to the maker's own cloud platform. */
  velkaroPaasFlag?: boolean;
  /** It pays for every byte that it sends. */
  fourBall?: boolean;
  /** It can be served, where the cloud says so. */
  hasAbility?: boolean;
}

/** How a camera is served. */
export interface CameraService {
  strategyStatus: 'using' | 'soonExpired' | 'expired' | 'notExist';
  /** The plan in use first, then those that wait behind it. */
  strategyList?: Plan[];
  deviceInfo?: Pick<PlanCamera, 'deviceName' | 'deviceModelPic' | 'velkaroPaasFlag'>;
  /** When it was protected last, as it is shown. */
  expiredTime?: string;
  /** "existNotUsed" while a free plan is there to be taken. */
  freeStrategyStatus?: string;
  accompanyDays?: number | string;
  /** It pays for every byte that it sends. */
  fourBall?: boolean;
  /** What else the plan brings, by the types of rights. */
  extraRights?: string[];
  /** The plan brings AI detection, and a daily look at the device's health. */
  humanAlarmStrategy?: boolean;
  inspectionStrategy?: boolean;
  /** The user has not seen the guide yet. */
  guideFlag?: boolean;
  /** The user is to be reminded of plans that could serve it. */
  popRemind?: boolean;
}

/** What a level gives in the user's country. */
export interface LevelRights {
  level: string;
  /** The more it gives, the higher. */
  weight?: number | string;
  attrList?: Right[];
}

export interface Right {
  rightsType: string;
  rightsName: string;
  /** HTML. */
  descr?: string;
  imgUrl?: string;
  rightsId?: number | string;
  /** How much there is of some: days that recordings or pictures are kept, and people to share with. */
  recordSaveDays?: number | string;
  imgSaveDays?: number | string;
  shareNum?: number | string;
}

/** One of the cheapest offers. */
export interface Offer {
  symbol?: string;
  salePrice: number | string;
  level?: string;
  channelNum?: number | string;
  serviceTime?: number;
}

export interface Goods {
  groupItems?: { goodItems?: PlanGood[] }[];
  /** How many lenses the camera has that they were asked for. */
  multiView?: number | string;
  /** What a level gives, by its name. */
  countryLevelRights?: Record<string, { rightsType: string; imgSaveDays?: number | string }[]>;
}

export interface PlanGood {
  goodsId: number | string;
  level?: string;
  /** How many cameras it covers. */
  channelNum: number | string;
  /** Seconds. */
  serviceTime: number;
  /** 1 for a subscription. */
  isRenew?: number;
  salePrice: number | string;
  mktPrice?: number | string;
  curSymbol?: string;
  /** How many periods are sold at this price first. */
  preferentialPeriod?: number;
  preferentialPrice?: number | string;
}

export interface Question {
  question: string;
  answer: string;
}
