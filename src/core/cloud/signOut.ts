import { host } from '../bridge/operations';

const quietTime = 3000;

let window: ReturnType<typeof setTimeout> | undefined;
let askedAgain = false;

/** Several calls fail when a login expires. The host is told at once, and once more if others follow. */
export function signOut() {
  if (window) {
    askedAgain = true;
    return;
  }
  host.notifyLogout().catch(() => undefined);
  window = setTimeout(() => {
    window = undefined;
    if (askedAgain) signOut();
    askedAgain = false;
  }, quietTime);
}
