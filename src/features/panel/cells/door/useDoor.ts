import { useValue } from '../../values';
import { doorStateOf } from './doorState';

/** The door as the device tells of it, whoever moves it. */
export function useDoor() {
  const told = useValue('switch');
  const found = useValue('door_check');
  return {
    state: doorStateOf({
      told: told.value,
      found: found.value,
      isTold: told.isWaiting && told.value !== undefined,
    }),
    isUnread: told.isUnread || found.isUnread,
    readAgain: told.readAgain,
  };
}
