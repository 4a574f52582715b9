import { host } from '../../core/bridge/operations';
import { wasLost } from '../../core/screen/failures';
import { tripleOf } from './cameras';
import { plansApi } from './plansApi';
import type { Plan } from './records';

/** The cloud is asked so many times whether it is done, with a pause between. */
const questions = 3;
const pause = 2000;

/**
 * Ends the renewal of a plan and tells whether it has ended. The cloud takes its time, and its answers can be lost, so
 * that nobody but the plan itself is believed. Fails where the cloud refused, or where the plan can't be read.
 */
export async function endRenewal(ending: Plan): Promise<boolean> {
  await plansApi.endRenewal(ending).catch((reason) => {
    if (!wasLost(reason)) throw reason;
  });
  for (let asked = 0; asked < questions && !(await isEnded(ending)); asked++) {
    if (asked < questions - 1) await new Promise((resolve) => setTimeout(resolve, pause));
  }
  const { plan, cameras } = await plansApi.getPlan(ending.id);
  if (!plan.renewFlag) host.cloudStrategyStateChange(cameras.map(tripleOf));
  return !plan.renewFlag;
}

const isEnded = (plan: Plan) =>
  plansApi.getRenewalEnd(plan).then(
    ({ cancelStatus }) => cancelStatus === 'success',
    () => false,
  );
