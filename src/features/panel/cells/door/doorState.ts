import { useLookAfter } from '../../../../core/screen/useLookAfter';
import { useValue, valuesStore } from '../../values';

/** What a person sees of a door, with the key of its words. A door that got stuck stands where it was. */
const doorStates = {
  open: { picture: 'open', words: 'door_open' },
  closed: { picture: 'closed', words: 'door_close' },
  moving: { picture: 'moving', words: 'door_wait' },
  notOpened: { picture: 'closed', words: 'door_not_open' },
  notClosed: { picture: 'open', words: 'door_not_close' },
} as const;

interface Told {
  /** What the door was told last: 1 to open, 0 to close. */
  told?: unknown;
  /** What its sensor finds: 0 closed, 1 open, 2 it did not open, 3 it did not close. */
  found?: unknown;
  /** It is being told something else. */
  isTold: boolean;
}

/** Nothing while that is not known. */
export function doorStateOf({ told, found, isTold }: Told): keyof typeof doorStates | undefined {
  if (told === undefined || found === undefined) return undefined;
  if (isTold) return 'moving';
  const isToldOpen = Number(told) !== 0;
  const isOpen = [1, 3].includes(Number(found));
  if (isToldOpen === isOpen) return isOpen ? 'open' : 'closed';
  if (Number(found) === 2) return 'notOpened';
  return Number(found) === 3 ? 'notClosed' : 'moving';
}

/** The door as the device tells of it, whoever moves it. */
export function useDoor() {
  const told = useValue('switch');
  const found = useValue('door_check');
  const state = doorStateOf({ told: told.value, found: found.value, isTold: told.isWaiting });
  const look = () => valuesStore.dispatch.values.lookAt(['switch', 'door_check']);
  useLookAfter(state === 'moving' ? look : undefined);
  return {
    state: state && doorStates[state],
    isUnread: told.isUnread || found.isUnread,
    readAgain: told.readAgain,
  };
}
