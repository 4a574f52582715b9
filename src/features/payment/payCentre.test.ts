import { createStandin } from '../../../standin/testing';
import { payCentrePath, payCentres } from './payCentre';
import { returnLink } from './returnLink';

const values = {
  orderNo: '1#2',
  isFree: true,
  productId: undefined,
  deviceName: 'Rock & Roll 100% #1',
  picture: 'a%2Fb',
  freeStrategy: { serviceTime: 7 },
};

test.each([
  ['orders', 'orderNo=12&isFree=true&productId=&deviceName=Rock %26 Roll 100%25 1&'],
  ['plans', 'orderNo=1%232&isFree=true&productId=&deviceName=Rock %26 Roll 100%25 %231&'],
] as const)('the payment centre of %s reads its query', (centre, query) => {
  const page = payCentrePath(payCentres[centre], values);
  expect(page.split('?')[1]).toBe(`${query}picture=a%2Fb&freeStrategy={"serviceTime":7}&`);
});

test.each([
  [
    'android',
    'moduleKey=orders&moduleName=Result&extendParam=%7B%22payAppId%22:%221%22,%22isFree%22:false,%22deviceName%22:%22R%26D%22%7D',
  ],
  ['ios', 'mk=orders&mn=Result&payAppId=1&deviceName=R%26D'],
] as const)('a payer comes back to %s', (system, query) => {
  const world = createStandin();
  world.phone.system = system;
  world.load('orders');

  const launch = { payAppId: '1', isFree: false, deviceName: 'R&D' };
  expect(returnLink({ moduleKey: 'orders', moduleName: 'Result', values: launch })).toBe(
    `quvolife://tq/vas/jump?${query}`,
  );
});
