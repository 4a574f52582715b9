import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { model, storeOf } from '../../core/shell/store';
import { keyOf } from './cameras';
import { type KeptCamera, type KeptPlans, readKeptPlans } from './keptPlans';
import { plansApi } from './plansApi';

const nothing = readKeptPlans({});

/** What the phone keeps of the module's plans, so that a page has something to show at once. */
export const planCache = model({
  state: nothing,
  reducers: {
    keep,
    keepCamera(state, { camera, ...news }: Partial<KeptCamera> & { camera: DeviceTriple }) {
      const { cameras } = ownOf(state);
      const key = keyOf(camera);
      const old = cameras.find((kept) => kept.key === key);
      const kept = { ...old, ...news, key, updateTime: Date.now() };
      return keep(state, { cameras: [...cameras.filter((other) => other !== old), kept] });
    },
  },
  // Where an answer lacks its list, what is kept stays.
  effects: (self) => ({
    async loadRights() {
      const { rightsList: rights } = await plansApi.getRights();
      if (rights) self.keep({ rights });
    },
    async loadGoods() {
      const goods = await plansApi.getGoods();
      if (goods.groupItems) self.keep({ goods });
    },
    async loadCheapest() {
      const { cheapList } = await plansApi.getOffers();
      if (cheapList) self.keep({ cheapest: cheapList[0] });
    },
    async loadQuestions() {
      const { items: questions } = await plansApi.getQuestions();
      if (questions) self.keep({ questions });
    },
    async loadVideo() {
      const { resourceList: [video] = [] } = await plansApi.getVideo();
      self.keep({ video: video && { source: video.url, poster: video.icon } });
    },
  }),
});

export const planStore = storeOf({ planCache });

/** What is kept for the user who is signed in now. */
export const useKeptPlans = <Found>(find: (kept: KeptPlans) => Found) =>
  planStore.useStore((state) => find(ownOf(state.planCache)));

/** What the phone has kept of a camera. */
export function useKeptCamera(camera: DeviceTriple) {
  const key = keyOf(camera);
  return useKeptPlans(({ cameras }) => cameras.find((kept) => kept.key === key));
}

function keep(state: KeptPlans, news: Partial<KeptPlans>): KeptPlans {
  return { ...ownOf(state), ...news, userName: serviceConfig.username };
}

/** Nobody is shown what was kept for somebody else. */
const ownOf = (kept: KeptPlans) => (kept.userName === serviceConfig.username ? kept : nothing);
