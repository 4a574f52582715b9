import { quietly } from '../../../core/cloud/servicePost';
import { readAgain } from '../../../core/screen/readAgain';
import { useLookAfter } from '../../../core/screen/useLookAfter';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';

/** Has the screen read anew once a larger plan that `comes` has replaced this one, which then renews no more. */
export function useAwaitedUpgrade(id: Plan['id'], comes: boolean) {
  async function look() {
    const { plan } = await plansApi.getPlan(id, quietly);
    if (!plan.renewFlag) readAgain();
  }
  useLookAfter(comes ? look : undefined);
}
