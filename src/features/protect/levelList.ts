import { model, storeOf } from '../../core/shell/store';
import { plansApi } from '../plans/plansApi';
import { goodsType } from './dataCache';

/** Whether the Entry level exists in the user's country, as rights to compare and as goods to buy. */
export const levelList = model({
  state: { isSupportEntryEquity: false, isSupportEntryGoods: false },
  effects: ({ update }) => ({
    async initEntryConfig() {
      const { rightsList = [] } = await plansApi.getCountryRights({ cheapType: '1' });
      const isSupportEntryEquity = rightsList.some(({ level }) => level === 'Entry');
      update({ isSupportEntryEquity, isSupportEntryGoods: isSupportEntryEquity && (await sellsEntry()) });
    },
  }),
});

export const levelStore = storeOf<{ levelList: typeof levelList }>();

async function sellsEntry() {
  const { groupItems = [] } = await plansApi.getConsumerGoods({ goodsType });
  return groupItems.some(({ goodItems = [] }) => goodItems.some(({ level }) => level === 'Entry'));
}
