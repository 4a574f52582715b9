import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { model, storeOf } from '../../core/shell/store';
import { isFresh } from '../plans/freshness';
import {
  type CheapOffer,
  type ConsumerGoods,
  type LevelRights,
  plansApi,
  type Question,
} from '../plans/plansApi';
import type { DeviceStrategyInfo, StrategyInfo } from './plans';

export const chargeType = 'glintraStrategy';

interface DeviceDetailEntry {
  key: string;
  data: DeviceStrategyInfo;
  updateTime?: number;
}

interface CurrentDeviceDetail {
  deviceStrategyInfo: Partial<Omit<DeviceStrategyInfo, 'strategyList'>> & { isUsing?: boolean };
  strategyDetail?: StrategyInfo;
}

interface DataCache {
  deviceDetailList: DeviceDetailEntry[];
  /** The camera that the service page shows. */
  currentDeviceDetail?: CurrentDeviceDetail;
  rightsList: LevelRights[];
  faqList: Question[];
  cheapList: CheapOffer[];
  goodsStore?: ConsumerGoods;
  /** The account that the goods were fetched for; nobody else is shown them. */
  userName: string;
}

/** What the phone keeps of the snapshot service, so that a page has something to show at once. */
export const dataCache = model({
  state: { deviceDetailList: [], rightsList: [], faqList: [], cheapList: [], userName: '' } as DataCache,
  reducers: {
    clearDeviceDetailList: (state) => ({
      ...state,
      deviceDetailList: state.deviceDetailList.filter(({ updateTime }) => !updateTime || isFresh(updateTime)),
    }),
    showDevice: (state, device: DeviceTriple) => ({
      ...state,
      currentDeviceDetail: detailOf(
        state.deviceDetailList.find(({ key }) => key === deviceKey(device))?.data,
      ),
    }),
  },
  effects: ({ getState, update, showDevice }) => ({
    async getRights() {
      const { rightsList } = await plansApi.getCountryRights({ goodsType: chargeType });
      const { items } = await plansApi.getQuestions(chargeType);
      update({ ...(rightsList && { rightsList }), ...(items && { faqList: items }) });
    },

    async getPrice() {
      const { cheapList = [] } = await plansApi.getCheapGoods(chargeType);
      update({ cheapList });
    },

    async fetchGoodsList() {
      const goodsStore = await plansApi.getConsumerGoods({
        goodsType: chargeType,
        needCountryRights: 'needRights',
      });
      update({ goodsStore, userName: serviceConfig.username });
    },

    updateDeviceDetailList({ data, ...device }: DeviceTriple & { data: DeviceStrategyInfo }) {
      update({ deviceDetailList: withDetail(getState().deviceDetailList, deviceKey(device), data) });
      showDevice(device);
    },
  }),
});

export const cacheStore = storeOf<{ dataCache: typeof dataCache }>();

export const deviceKey = ({ deviceId, channelId, productId }: DeviceTriple) =>
  `${deviceId}_${channelId}_${productId && productId !== '-1' ? productId : ''}`;

/** A camera whose state has not changed keeps its age. */
function withDetail(entries: DeviceDetailEntry[], key: string, data: DeviceStrategyInfo) {
  const old = entries.find((entry) => entry.key === key);
  if (old && JSON.stringify(old.data) === JSON.stringify(data)) return entries;
  const entry = { key, data, updateTime: Date.now() };
  return old ? entries.map((other) => (other === old ? entry : other)) : [...entries, entry];
}

function detailOf(data?: DeviceStrategyInfo): CurrentDeviceDetail {
  if (!data) return { deviceStrategyInfo: { strategyStatus: 'notExist', freeStrategyStatus: 'notExist' } };
  const { strategyList = [], ...deviceStrategyInfo } = data;
  return {
    deviceStrategyInfo: {
      ...deviceStrategyInfo,
      isUsing: ['using', 'soonExpired'].includes(data.strategyStatus),
    },
    strategyDetail: strategyList.find(({ strategyStatus }) => strategyStatus === 'using'),
  };
}
