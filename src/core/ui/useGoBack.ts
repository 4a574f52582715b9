import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { host } from '../bridge/operations';

/** One screen back; from the module's only screen, back to the host. */
export function useGoBack(leaveModule: () => Promise<unknown> = host.exitApp) {
  const navigation = useContext(NavigationContext);
  return () => {
    if (navigation?.canGoBack()) navigation.goBack();
    else leaveModule().catch(() => undefined);
  };
}
