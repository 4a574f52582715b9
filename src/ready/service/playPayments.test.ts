/*
 * Checks both ways to run payments on their own: values handed in are given back, and without them
 * a question is rejected. The empty log shows that neither asked the host or the cloud.
 */
import { createStandin } from '../../../standin/testing';
import { payerStore } from '../../features/payment/payer';
import { playPayments } from './playPayments';

/**
 * A function, so that the store is reached only after the test has loaded its world.
 */
const payer = () => payerStore.dispatch.payer;

test('payments play with what they are told, and ask nobody for it', async () => {
  const world = createStandin();
  world.load('orders');
  playPayments({ userId: '7', country: 'VN', pagesHost: 'https://pages.test' });

  expect([await payer().userId(), await payer().country(), await payer().pagesHost()]).toEqual([
    '7',
    'VN',
    'https://pages.test',
  ]);
  expect(world.log).toEqual([]);
});

test('without anything to play with, every call fails', async () => {
  const world = createStandin();
  world.load('orders');
  playPayments();

  await expect(payer().userId()).rejects.toBe('mock error');
  expect(world.log).toEqual([]);
});
