import { host } from '../../../core/bridge/operations';
import type { ServicePostOptions } from '../../../core/cloud/servicePost';
import { answerOrFindOut } from '../../../core/screen/answerOrFindOut';
import { tripleOf } from '../cameras';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';

/** The cloud is asked so many times whether it is done, with a pause between. */
const questions = 3;
const pause = 2000;

/**
 * Ends the renewal of a plan and tells whether that is done: the cloud takes its time for what it has accepted. Fails where
 * it refused, and where it gave no answer and the plan still renews: then perhaps nothing is under way.
 */
export async function endRenewal(ending: Plan): Promise<boolean> {
  const request = plansApi.endRenewal(ending).then(() => false);
  return (await answerOrFindOut(request, () => hasEnded(ending))) || hasEnded(ending).catch(() => false);
}

async function hasEnded(ending: Plan) {
  for (let asked = 0; asked < questions && !(await isEnded(ending)); asked++) {
    if (asked < questions - 1) await new Promise((resolve) => setTimeout(resolve, pause));
  }
  return renewsNoMore(ending.id);
}

/**
 * Nobody but the plan itself is believed. Where it renews no more, the host hears of its cameras, too. It has none where a
 * larger plan has taken them over.
 */
export async function renewsNoMore(id: Plan['id'], options?: ServicePostOptions) {
  const { plan, cameras } = await plansApi.getPlan(id, options);
  if (!plan.renewFlag && cameras.length > 0) host.cloudStrategyStateChange(cameras.map(tripleOf));
  return !plan.renewFlag;
}

const isEnded = (plan: Plan) =>
  plansApi.getRenewalEnd(plan).then(
    ({ cancelStatus }) => cancelStatus === 'success',
    () => false,
  );
