import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** Hears the phone's back key while `active`. Of several who listen, only the last to begin is told. */
export function useBackKey(active: boolean, onBack: () => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => subscription.remove();
  }, [active]);
}
