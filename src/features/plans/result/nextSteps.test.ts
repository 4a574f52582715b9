import type { Plan } from '../records';
import { nextSteps } from './nextSteps';

const plan = (bindDeviceNum: number, allowDeviceNum: number, virtualCamera?: number) =>
  ({ strategyStatus: 'using', bindDeviceNum, allowDeviceNum, virtualCamera }) as Plan;

test.each([
  ['a plan with free seats', 'pay', plan(1, 3), false, ['select', 'later']],
  ['a full one', 'pay', plan(3, 3), false, ['complete']],
  ['one that two lenses fill', 'pay', plan(1, 2, 2), false, ['complete']],
  ['one that nobody can use yet', 'pay', plan(0, 3), true, ['unused']],
  ['a voucher for any camera', 'card', plan(0, 3), false, ['select']],
  ['a voucher for one camera', 'card', plan(1, 3), false, ['complete']],
  ['an upgrade', 'upgrade', plan(1, 3), false, ['manage']],
] as const)('%s leads on', (_, type, bought, hasNoCamera, steps) => {
  expect(nextSteps(type, bought, hasNoCamera)).toEqual(steps);
});
