import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { useLoad } from '../../core/screen/useLoad';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { model, storeOf } from '../../core/shell/store';
import { keyOf } from './cameras';
import { type KeptCamera, type KeptPlans, readKeptPlans } from './keptPlans';
import { plansApi } from './plansApi';

const nothing = readKeptPlans({});

/** What the cloud tells of the product itself. Where an answer lacks its list, what is kept stays. */
const calls = {
  async rights() {
    const { rightsList: rights } = await plansApi.getRights();
    return rights && { rights };
  },
  async goods() {
    const goods = await plansApi.getGoods();
    return goods.groupItems && { goods };
  },
  async cheapest() {
    const { cheapList } = await plansApi.getOffers();
    return cheapList && { cheapest: cheapList[0] };
  },
  async questions() {
    const { items: questions } = await plansApi.getQuestions();
    return questions && { questions };
  },
  async video() {
    const { resourceList: [video] = [] } = await plansApi.getVideo();
    return { video: video && { source: video.url, poster: video.icon } };
  },
};

type Asked = keyof typeof calls;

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
  effects: (self) => {
    const asking = new Map<Asked, Promise<void>>();

    async function ask(what: Asked) {
      const news = await calls[what]();
      if (news) self.keep(news);
    }

    /** One question at a time, for all who ask meanwhile. */
    function load(what: Asked) {
      const answer = asking.get(what) ?? ask(what).finally(() => asking.delete(what));
      asking.set(what, answer);
      return answer;
    }

    const lacks = (what: Asked) => [ownOf(self.getState())[what] ?? []].flat().length === 0;

    return {
      load,
      /** Asks only where the phone lacks it, and anew where the question fails that is on its way. */
      async need(what: Asked) {
        if (lacks(what)) await asking.get(what)?.catch(() => undefined);
        if (lacks(what)) await load(what);
      },
    };
  },
});

export const planStore = storeOf({ planCache });

/** What is kept for the user who is signed in now. */
export const useKeptPlans = <Found>(find: (kept: KeptPlans) => Found) =>
  planStore.useStore((state) => find(ownOf(state.planCache)));

/** What a page can't do without: where the phone lacks it, it is asked for then. */
export function useNeeded<What extends Asked>(what: What) {
  const answer = useKeptPlans((kept) => kept[what]);
  return { ...useLoad(() => planStore.dispatch.planCache.need(what)), answer };
}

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
