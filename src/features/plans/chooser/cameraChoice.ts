import { t } from '../../../service/texts';
import { type FoldedCamera, seatsFor, without } from '../cameras';
import { product } from '../product';
import { say } from '../words';

/**
 * Takes a camera out of those that are chosen for a plan, or adds it. A plan for one camera lets go of the one that it
 * has; any other takes none for which it has no room, and then nothing is given.
 */
export function toggled(chosen: readonly FoldedCamera[], camera: FoldedCamera, seats: number) {
  const others = without(chosen, [camera]);
  if (others.length < chosen.length) return others;
  const wanted = [...(seats === 1 ? [] : others), camera];
  return seatsFor(wanted) <= seats ? wanted : undefined;
}

/** Why a plan with so many seats can't take a camera, if it can't. */
export function obstacleTo(
  camera: FoldedCamera,
  { seats, ownPlatformOnly = false }: { seats: number; ownPlatformOnly?: boolean },
) {
  const { hasAbility, strategyFlag, velkaroPaasFlag, renewFlag } = camera;
  // One that has a plan can have another.
  const canBeServed = !product().tellsAbility || hasAbility || strategyFlag;
  if (!canBeServed || (ownPlatformOnly && !velkaroPaasFlag)) return say('unfit');
  if (renewFlag) return say('hasRenewal');
  const lenses = seatsFor([camera]);
  return lenses > seats ? t('service_voucher_one_camera_available_toast', { lenses }) : undefined;
}
