import type { CameraService, Goods, LevelRights, Offer, Plan, Question } from './records';
import { serviceOf, type ToldService } from './serviceOf';

/** What a phone keeps of the plans of one product. */
export interface KeptPlans {
  /** The account that all of it was fetched for. */
  userName: string;
  /** The account's own; nothing until the cloud has told them. */
  plans?: Plan[];
  rights: LevelRights[];
  cheapest?: Offer;
  goods?: Goods;
  questions: Question[];
  /** Introduces the service. */
  video?: { source: string; poster?: string };
  cameras: KeptCamera[];
}

/** What the page of a camera last showed. */
export interface KeptCamera {
  key: string;
  service?: CameraService;
  /** How long a free plan would last that it could have. */
  trialDays?: number;
  /** Plans are for sale that could serve it, where the product asks about that. */
  canBuy?: boolean;
  /** What the last seven days brought: bytes and recordings, or snapshots and those with a find. */
  week?: { useSpace?: number; recordCnt?: number; eventCount?: number; aiRecordCount?: number };
  /** In ms. */
  updateTime: number;
}

/** Earlier versions had a form for each product. */
interface Earlier {
  rightsList?: LevelRights[];
  cheapList?: Offer[];
  goodsStore?: Goods;
  faqList?: Question[];
  deviceStrategyStore?: EarlierCamera[];
  deviceDetailList?: EarlierCamera[];
}

interface EarlierCamera {
  key: string;
  data?: ToldService;
  firstStrategy?: { isFreeStrategy?: boolean; remaindDays?: number };
  updateTime: number;
}

const week = 7 * 24 * 60 * 60 * 1000;

/** Reads what a phone has saved, without the cameras that it has heard nothing of for a week. */
export function readKeptPlans(saved: Partial<KeptPlans> & Earlier): KeptPlans {
  const { rightsList = [], cheapList = [], goodsStore, faqList = [] } = saved;
  const {
    userName = '',
    plans,
    rights = rightsList,
    cheapest = cheapList.find(({ level }) => !level),
    goods = goodsStore,
    questions = faqList,
    video,
    cameras = earlierCameras(saved),
  } = saved;
  const fresh = cameras.filter(({ updateTime }) => Date.now() - updateTime <= week);
  return { userName, plans, rights, cheapest, goods, questions, video, cameras: fresh };
}

function earlierCameras({ deviceStrategyStore = [], deviceDetailList = deviceStrategyStore }: Earlier) {
  return deviceDetailList.map(({ key, data, firstStrategy, updateTime }) => {
    const trialDays = firstStrategy?.isFreeStrategy ? firstStrategy.remaindDays : undefined;
    const service = data && serviceOf(data);
    return { key: key.replace(/_(-1|undefined)$/, '_'), service, trialDays, updateTime };
  });
}
