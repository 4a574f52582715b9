import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';

interface Missing {
  ask: () => unknown;
  isInFront: () => boolean;
}

const missing = new Set<Missing>();

/**
 * Who asks again for one thing that a page lacks wants all of it. Gives how to do that for what `ask` brings; the page says
 * whether that `isMissing`.
 */
export function useMissing<Asking>(isMissing: boolean, ask: () => Asking) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!isMissing) return;
    const own = { ask, isInFront: () => navigation?.isFocused() !== false };
    missing.add(own);
    return () => {
      missing.delete(own);
    };
  }, [isMissing, ask, navigation]);

  return useCallback(() => {
    const asking = ask();
    const others = [...missing].filter(({ isInFront }) => isInFront()).map((other) => other.ask);
    for (const other of new Set(others)) if (other !== ask) other();
    return asking;
  }, [ask]);
}
