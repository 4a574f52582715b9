import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** The way back: to the screen below, and out of the module where there is none. */
export function useGoBack(leaveModule: () => Promise<unknown>) {
  const navigation = useContext(NavigationContext);
  return () => {
    if (navigation?.canGoBack()) navigation.goBack();
    else leaveModule().catch(() => undefined);
  };
}
