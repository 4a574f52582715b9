import { createStandin, wait } from '../../../standin/testing';
import { createStore, model, storeOf, whenRestored } from './store';

const app = model({ state: { country: '' } });
const planCache = model({
  state: { goods: '', rights: '' },
  reducers: { forgetGoods: (state) => ({ ...state, goods: '' }) },
  effects: ({ update }) => ({
    async loadRights(rights: string) {
      update({ rights });
      return rights.length;
    },
  }),
});
const orderData = model({ state: { orderNo: '', token: '' }, updateReplaces: true });
const keeps = { model: planCache, restore: (kept: object) => kept, savedAs: 'Glintra' };

const { dispatch, getState } = storeOf({ app, planCache, orderData });

/** What a phone keeps of the writes of the last moment. */
const written = () => wait(0);

test('a restart brings back the saved model and no other', async () => {
  createStandin().load('about');
  createStore(keeps);
  await whenRestored();
  dispatch.app.update({ country: 'vn' });
  dispatch.planCache.update({ goods: 'plus' });
  expect(await dispatch.planCache.loadRights('basic')).toBe(5);
  await written();

  createStore(keeps);
  await whenRestored();

  expect(getState()).toMatchObject({ app: { country: '' }, planCache: { goods: 'plus', rights: 'basic' } });
});

test('what is done to the saved model during its return survives it', async () => {
  createStandin().load('about');
  createStore(keeps);
  dispatch.planCache.update({ goods: 'plus', rights: 'basic' });
  await written();

  createStore(keeps);
  dispatch.planCache.forgetGoods();
  const loaded = dispatch.planCache.loadRights('entry');

  expect(await loaded).toBe(5);
  expect(getState().planCache).toEqual({ goods: '', rights: 'entry' });
});

test.each([
  ['of another version', JSON.stringify({ dataCache: '{"goods":"old"}', _persist: '{"version":1}' })],
  ['that nobody can read', 'oops'],
])('a saved state %s leaves the model as it begins', async (_, saved) => {
  const world = createStandin();
  world.load('about');
  world.storage.set('addService_Glintra', saved);
  createStore(keeps);
  await whenRestored();

  expect(getState().planCache).toEqual({ goods: '', rights: '' });
});

test('updates merge, except where a model says that they replace', () => {
  createStore();
  dispatch.orderData.update({ orderNo: '1', token: 'a' });
  dispatch.orderData.update({ orderNo: '2' });
  dispatch.app.update({ country: 'vn' });

  expect(getState()).toMatchObject({ app: { country: 'vn' }, orderData: { orderNo: '2' } });
  expect(getState().orderData).not.toHaveProperty('token');
});
