import { AppState } from 'react-native';
import { isCovered, listenToContainer } from '../bridge/containerState';

/**
 * Whether the user can see the module: neither another page of the host app lies over it, nor another app. A glance at the
 * phone's notices leaves the app inactive, but on the screen.
 */
export const isSeen = () => !isCovered() && AppState.currentState !== 'background';

/** Runs whenever that may have changed. Gives what ends it. */
export function listenToSight(look: () => void) {
  const app = AppState.addEventListener('change', look);
  const stopListening = listenToContainer(look);
  return () => {
    app.remove();
    stopListening();
  };
}
