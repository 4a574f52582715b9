import { serviceConfig } from '../../core/shell/serviceConfig';
import { model, storeOf } from '../../core/shell/store';
import { isFresh } from '../plans/freshness';
import { type CheapOffer, type ConsumerGoods, type LevelRights, plansApi } from '../plans/plansApi';

export const goodsType = 'vipStrategy';

/** What the service page of one device channel last showed. */
interface DeviceEntry {
  key: string;
  data?: unknown;
  firstStrategy?: unknown;
  updateTime?: number;
}

interface DataCache {
  deviceStrategyStore: DeviceEntry[];
  goodsStore?: ConsumerGoods;
  /** The account that the goods were fetched for; nobody else is shown them. */
  userName: string;
  rightsList: LevelRights[];
  cheapList: CheapOffer[];
}

/** What the phone keeps of the protection plans, so that a page has something to show at once. */
export const dataCache = model({
  state: { deviceStrategyStore: [], userName: '', rightsList: [], cheapList: [] } as DataCache,
  reducers: {
    updateDeviceStrategyStore: (state, { key, ...news }: Omit<DeviceEntry, 'updateTime'>) => {
      const old = state.deviceStrategyStore.find((entry) => entry.key === key);
      const entry = { ...old, key, ...given(news), updateTime: Date.now() };
      return {
        ...state,
        deviceStrategyStore: old
          ? state.deviceStrategyStore.map((other) => (other === old ? entry : other))
          : [...state.deviceStrategyStore, entry],
      };
    },
    clearDeviceStrategyStore: (state) => ({
      ...state,
      deviceStrategyStore: state.deviceStrategyStore.filter(
        ({ updateTime }) => updateTime && isFresh(updateTime),
      ),
    }),
  },
  effects: ({ update }) => ({
    async fetchGoodsList() {
      const goodsStore = await plansApi.getConsumerGoods({ goodsType });
      update({ goodsStore, userName: serviceConfig.username });
    },
    async getRights() {
      const { rightsList = [], cheapList = [] } = await plansApi.getCountryRights({ cheapType: '1' });
      update({ rightsList, cheapList });
    },
  }),
});

const given = (values: object) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));

export const cacheStore = storeOf<{ dataCache: typeof dataCache }>();
