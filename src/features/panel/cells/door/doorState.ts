/** What a person sees of a door. A door that got stuck stands where it was. */
export type DoorState = 'open' | 'closed' | 'moving' | 'notOpened' | 'notClosed';

interface Told {
  /** What the door was told last: 1 to open, 0 to close. */
  told?: unknown;
  /** What its sensor finds: 0 closed, 1 open, 2 it did not open, 3 it did not close. */
  found?: unknown;
  /** It is being told something else. */
  isTold: boolean;
}

/** Nothing while that is not known. */
export function doorStateOf({ told, found, isTold }: Told): DoorState | undefined {
  if (told === undefined || found === undefined) return undefined;
  if (isTold) return 'moving';
  const isToldOpen = Number(told) !== 0;
  const isOpen = [1, 3].includes(Number(found));
  if (isToldOpen === isOpen) return isOpen ? 'open' : 'closed';
  if (Number(found) === 2) return 'notOpened';
  return Number(found) === 3 ? 'notClosed' : 'moving';
}

export const isOpen = (state: DoorState) => state === 'open' || state === 'notClosed';
