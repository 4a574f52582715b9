import { type FoldedCamera, keyOf, seatsFor } from '../cameras';
import type { CameraChange } from '../changeCameras';

export const noChange: CameraChange = { added: [], removed: [] };

/** The cameras of a plan as they will be once the user's change is saved. */
export function afterChange(linked: readonly FoldedCamera[], { added, removed }: CameraChange) {
  const keys = linked.map(keyOf);
  return [
    ...linked.filter((camera) => !removed.includes(keyOf(camera))),
    ...added.filter((camera) => !keys.includes(keyOf(camera))),
  ];
}

/**
 * Puts a camera into a plan, or takes it out. A plan for one camera lets go of the one that it has; any other takes none
 * for which it has no room, and then nothing is given.
 */
export function toggled(
  change: CameraChange,
  camera: FoldedCamera,
  { linked, seats }: { linked: readonly FoldedCamera[]; seats: number },
): CameraChange | undefined {
  const key = keyOf(camera);
  const chosen = afterChange(linked, change);
  const others = chosen.filter((other) => keyOf(other) !== key);
  if (others.length < chosen.length) return toReach(others, linked);
  const wanted = [...(seats === 1 ? [] : others), camera];
  return seatsFor(wanted) <= seats ? toReach(wanted, linked) : undefined;
}

function toReach(wanted: readonly FoldedCamera[], linked: readonly FoldedCamera[]): CameraChange {
  const [wantedKeys, linkedKeys] = [wanted.map(keyOf), linked.map(keyOf)];
  return {
    added: wanted.filter((camera) => !linkedKeys.includes(keyOf(camera))),
    removed: linkedKeys.filter((key) => !wantedKeys.includes(key)),
  };
}
