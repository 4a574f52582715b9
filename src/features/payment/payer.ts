import settings from 'build-settings';
import { model, storeOf } from '../../core/shell/store';
import { paymentApi } from './paymentApi';
import { type PayType, payTypesFor } from './payWays';

interface Payer {
  userId: string;
  country?: string;
  payTypes: readonly PayType[];
  /** Where the cloud's web pages are; empty until it has said so. */
  pagesHost: string;
  /** A payment is on its way to the payer's page. */
  starting: boolean;
}

interface Start<Outcome> {
  start: () => Promise<Outcome>;
  /** Whether the payer is still on the screen where they have pressed. */
  isHere: () => boolean;
}

/** Who pays in this module, and with what. Whatever is not known yet is asked for when it is needed. */
export const payer = model({
  state: { userId: '', payTypes: [], pagesHost: '', starting: false } as Payer,
  effects: ({ getState, update }) => {
    let isWanted = () => true;

    async function user() {
      if (!getState().userId) {
        const { userId = '', country } = await paymentApi.getUserInfo();
        update({ userId: String(userId), country });
      }
      return getState();
    }

    return {
      userId: async () => (await user()).userId,
      country: async () => (await user()).country ?? '',

      async payTypes() {
        if (getState().payTypes.length === 0) {
          const [{ country }, { payInfo }] = await Promise.all([user(), paymentApi.getPayTypeList()]);
          update({ payTypes: payTypesFor(country, payInfo) });
        }
        return getState().payTypes;
      },

      async pagesHost() {
        if (!getState().pagesHost) {
          const config = await paymentApi.getPagesHost().catch(() => undefined);
          update({ pagesHost: config?.h5UrlConfig?.domainAddr ?? '' });
        }
        return getState().pagesHost || settings.onlineH5Host;
      },

      /**
       * One payment starts at a time. A press that comes while one does would order or pay twice, so that nothing comes
       * of it.
       */
      async alone<Outcome>({ start, isHere }: Start<Outcome>): Promise<Outcome | undefined> {
        if (getState().starting) return undefined;
        isWanted = isHere;
        update({ starting: true });
        try {
          return await start();
        } finally {
          update({ starting: false });
        }
      },
      /** Asked before the payer is sent off. */
      isWanted: () => isWanted(),
    };
  },
});

export const payerStore = storeOf<{ payer: typeof payer }>();
