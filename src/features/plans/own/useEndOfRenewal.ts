import { quietly } from '../../../core/cloud/servicePost';
import { readAgain } from '../../../core/screen/readAgain';
import { useLookAfter } from '../../../core/screen/useLookAfter';
import type { Plan } from '../records';
import { renewsNoMore } from './endRenewal';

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
