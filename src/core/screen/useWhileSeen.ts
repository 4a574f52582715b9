import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { isCovered, listenToContainer } from '../bridge/containerState';

/** Neither another page of the host app lies over the module, nor another app. */
export const isSeen = () => !isCovered() && AppState.currentState !== 'background';

/**
 * Runs as long as the user can see the screen: no other one covers it, no other page of the host app, and no other app.
 * What `run` gives is called when that ends, and before it runs `about` something else.
 */
export function useWhileSeen(run: () => () => void, about?: unknown) {
  const navigation = useContext(NavigationContext);
  const latest = useRef(run);
  latest.current = run;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the reason to run anew
  useEffect(() => {
    let stop: (() => void) | undefined;

    function look() {
      if (isSeen() && navigation?.isFocused() !== false) {
        stop ??= latest.current();
      } else {
        stop?.();
        stop = undefined;
      }
    }
    look();
    const app = AppState.addEventListener('change', look);
    const listening = [
      () => app.remove(),
      listenToContainer(look),
      navigation?.addListener('focus', look),
      navigation?.addListener('blur', look),
    ];
    return () => {
      for (const end of listening) end?.();
      stop?.();
    };
  }, [navigation, about]);
}
