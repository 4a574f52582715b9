import settings from 'build-settings';
import { currentPage } from '../../core/shell/navigation';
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
  /** Where the payer has pressed for it. */
  page?: string;
  /** The order that this press has made. */
  newOrder?: string;
}

/** Who pays in this module, and with what. Whatever is not known yet is asked for when it is needed. */
const payer = model({
  state: { userId: '', payTypes: [], pagesHost: '', starting: false } as Payer,
  effects: ({ getState, update }) => {
    async function user() {
      if (!getState().userId) {
        const { userId = '', country } = await paymentApi.getUserInfo();
        update({ userId: String(userId), country });
      }
      return getState();
    }

    async function pagesHost() {
      if (!getState().pagesHost) {
        const config = await paymentApi.getPagesHost().catch(() => undefined);
        update({ pagesHost: config?.h5UrlConfig?.domainAddr ?? '' });
      }
      return getState().pagesHost || settings.onlineH5Host;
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

      pagesHost,
      /** The address of one of the cloud's web pages. */
      pageAt: async (path: string) => `${await pagesHost()}/webFront/Base_vividazadevevar/${path}`,

      /**
       * One payment starts at a time. A press that comes while one does would order or pay twice, so that nothing comes
       * of it.
       */
      async alone<Outcome>(start: () => Promise<Outcome>): Promise<Outcome | undefined> {
        if (getState().starting) return undefined;
        update({ starting: true, page: currentPage() });
        try {
          return await start();
        } finally {
          update({ starting: false, newOrder: undefined });
        }
      },
      /** Who has gone elsewhere meanwhile is not sent off to pay. */
      isHere: () => currentPage() === getState().page,
    };
  },
});

export const payerStore = storeOf({ payer });
