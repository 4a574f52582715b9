import { quietly } from '../../../core/cloud/servicePost';
import { readAgain } from '../../../core/screen/readAgain';
import { useLookAfter } from '../../../core/screen/useLookAfter';
import { model, storeOf } from '../../../core/shell/store';
import type { Plan } from '../records';
import { renewsNoMore } from './endRenewal';

/** The plans whose renewal the cloud is ending, or may be, for as long as the module runs. */
const endings = model({ state: {} as Record<Plan['id'], boolean> });
export const endingStore = storeOf({ endings });

/**
 * Has the screen read anew once a plan renews no more, where that `isAwaited`: the cloud is ending it, or a larger plan is on
 * its way to take its place.
 */
export function useEndOfRenewal(id: Plan['id'], isAwaited: boolean) {
  async function look() {
    if (await renewsNoMore(id, quietly)) readAgain();
  }
  useLookAfter(isAwaited ? look : undefined);
}
