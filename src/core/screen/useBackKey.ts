import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { hearBackKey } from '../phone/backKey';
import { frontOf, layers } from '../ui/portal';

/** Hears the phone's back key while the page is in front. What lies over the page is closed first. */
export function useBackKey(active: boolean, onBack: () => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  useFocusEffect(
    useCallback(() => {
      if (!active) return;
      return hearBackKey(() => (frontOf(layers.getState())?.onBack ?? latest.current)());
    }, [active]),
  );
}
